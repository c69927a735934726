import { addYears } from 'date-fns';
import { on } from '../api/on';
import { refuse } from '../api/refuse';

on('getConsent', ({ customer }) => customer.debt.consent);

on(
  'postConsent',
  ({ customer }) => {
    customer.debt.consent = { active: true, expiresAt: addYears(new Date(), 1) };
  },
  { level: 3 },
);

on(
  'revokeConsent',
  ({ customer }) => {
    customer.debt.consent = { active: false };
    customer.debt.hasAlerts = false;
  },
  { level: 3 },
);

on('getDebtInformation', ({ customer }) => {
  if (!customer.debt.consent.active) throw refuse(403, 403, 'There is no consent to read debts');
  return { loans: customer.debt.loans };
});

on('getAlerts', ({ customer }) => ({ hasAlerts: customer.debt.hasAlerts }));

on('deleteAlerts', ({ customer }) => {
  customer.debt.hasAlerts = false;
});
