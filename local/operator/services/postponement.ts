import { addDays, max } from 'date-fns';
import { refuse } from '../api/refuse';
import { inDays } from '../people/build/dates';

/** What it costs to pay an invoice two weeks later; one that is overdue gets them from today. */
export const postponement = ({ dueDate }: { dueDate: Date }) => ({
  adminFee: 59,
  newDueDate: addDays(max([dueDate, inDays(0)]), 14),
});

export const cannotPostpone = () => refuse(409, 409, 'The payment of this invoice cannot be postponed');
