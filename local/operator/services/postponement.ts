import { addDays } from 'date-fns';
import { refuse } from '../api/refuse';

/** What it costs to pay an invoice two weeks later. */
export const postponement = ({ dueDate }: { dueDate: Date }) => ({
  adminFee: 59,
  newDueDate: addDays(dueDate, 14),
});

export const cannotPostpone = () => refuse(409, 409, 'The payment of this invoice cannot be postponed');
