import { on } from '../api/on';

on('getAgreements', ({ customer }) => ({ inventory: customer.agreements }));
