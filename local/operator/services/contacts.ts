import { on } from '../api/on';

on('getLookupStatus', ({ customer }) => ({ hasAccount: customer.contactsApp.hasAccount }));

on('getSyncStatus', ({ customer }) => {
  const { lastSync, userHealth = 'MISSING' } = customer.contactsApp;
  return { lastSync, userHealth };
});
