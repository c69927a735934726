import type { DeductionRule } from '@/api-client/services/invoice-control/types';
import { on } from '../api/on';
import { notFound, refuse } from '../api/refuse';
import type { Deduction } from '../people/build/invoiceControl';
import { both } from '../people/build/text';
import type { PersonData } from '../people/PersonData';

/** The employer's rules for all its employees. */
const rules: DeductionRule[] = [
  { levelId: 1, levelName: both('Abonnement', 'Subscription') },
  { levelId: 2, levelName: both('Bruk i Norge', 'Use in Norway'), value: 200 },
  {
    levelId: 3,
    levelName: both('Bruk i utlandet', 'Use abroad'),
    value: 100,
    countryExceptions: ['SWE', 'DNK'],
    contentExceptions: [{ contentItem: both('Samtaler til kontoret', 'Calls to the office') }],
  },
  {
    levelId: 4,
    levelName: both('Innholdstjenester', 'Content services'),
    value: 0,
    contentExceptions: [{ contentItem: both('Parkering', 'Parking') }, { contentItem: both('Buss', 'Bus') }],
  },
  {
    levelId: 5,
    levelName: both('Samtaler til utlandet', 'Calls to other countries'),
    value: 0,
    countryExceptions: ['DEU', 'ISL'],
  },
];

function findDeductions({ lines, deductions }: PersonData, id: string): Deduction[] {
  const line = lines.find(({ subscription }) => String(subscription.subscriptionId) === id);
  if (!line?.subscription.hasInvoiceControl) throw notFound(`Invoice control of the subscription ${id}`);
  return deductions[line.subscription.msisdn] ?? [];
}

function findDeduction(
  customer: PersonData,
  { subscriptionId, deductionId }: { subscriptionId: string; deductionId: string },
) {
  const deduction = findDeductions(customer, subscriptionId).find(({ id }) => String(id) === deductionId);
  if (!deduction) throw notFound(`The deduction ${deductionId}`);
  return deduction;
}

/** The levels that cost something, with who pays how much. */
const levelsOf = ({ costs }: Deduction) =>
  rules.flatMap(({ levelId, levelName, value = Number.POSITIVE_INFINITY }) => {
    const invoiceLines = costs[levelId];
    if (!invoiceLines) return [];
    const invoiceAmount = invoiceLines.reduce((sum, line) => sum + line.invoiceAmount, 0);
    const businessPaysAmount = Math.min(value, invoiceAmount);
    const deductionAmount = invoiceAmount - businessPaysAmount;
    return [{ levelId, levelName, invoiceLines, invoiceAmount, businessPaysAmount, deductionAmount }];
  });
const totalOf = (deduction: Deduction) =>
  levelsOf(deduction).reduce((sum, { deductionAmount }) => sum + deductionAmount, 0);

on('getDeductionHistory', ({ customer, params }) =>
  findDeductions(customer, params.subscriptionId).map((deduction) => ({
    deductionRunId: deduction.id,
    invoiceMonth: deduction.invoiceMonth,
    totalDeductionAmount: totalOf(deduction),
  })),
);

on('getDeductionDetail', ({ customer, params }) => {
  const deduction = findDeduction(customer, params);
  return {
    invoiceMonth: deduction.invoiceMonth,
    totalDeductionAmount: totalOf(deduction),
    deductionDetails: levelsOf(deduction).map(({ levelId, levelName, deductionAmount }) => ({
      levelId,
      levelName,
      deductionAmount,
    })),
  };
});

on('getUsersInvoiceDetails', ({ customer, params }) => {
  const level = levelsOf(findDeduction(customer, params)).find(
    ({ levelId }) => String(levelId) === params.levelId,
  );
  if (!level) throw notFound(`The level ${params.levelId}`);
  const { levelId, ...details } = level;
  return details;
});

on('getProfileForDeduction', ({ customer, params }) => {
  findDeduction(customer, params);
  return { name: both('Alle ansatte', 'All employees'), deductionRules: rules };
});

function checkSelf({ profile }: PersonData, belmoId: string) {
  if (String(profile.customerIds.belmoId) !== belmoId)
    throw refuse(403, 403, "Another user's settings can't be read or changed");
}

on('getUserPreferences', ({ customer, params }) => {
  checkSelf(customer, params.belmoId);
  return customer.deductionNotice ? { notifyOnDeduction: customer.deductionNotice } : {};
});
on('updateUserPreferences', ({ customer, params, body }) => {
  checkSelf(customer, params.belmoId);
  customer.deductionNotice = body.notifyOnDeduction;
});
