import type { FixedProduct, FixedSubscription } from '@/api-client/services/fixed-subscription-v2/types';
import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { getSpeed } from '../catalogue/broadband';
import type { FixedLine } from '../people/build/fixed';
import type { PersonData } from '../people/PersonData';
import { toPerson } from './customers';

export function findFixedLine({ fixedLines }: PersonData, id: string): FixedLine {
  const line = fixedLines.find(({ subscription }) => subscription.id === id);
  if (!line) throw notFound(`The subscription ${id}`);
  return line;
}

export const currentSpeed = ({ speed }: FixedLine) => speed && getSpeed(speed.access, speed.id);

function toFixedSubscription(line: FixedLine): FixedSubscription {
  const speed = currentSpeed(line);
  if (!speed) return line.subscription;
  const mainProduct: FixedProduct = {
    productId: String(speed.id),
    status: 'ACTIVE',
    productType: 'MAIN',
    names: { text: speed.name, shortText: speed.name },
    sortOrder: 1,
    prices: {
      MONTHLY: { amount: speed.monthlyPrice },
      ...(line.monthlyCampaignPrice !== undefined && {
        MONTHLY_DISCOUNTED_PRICE: { amount: line.monthlyCampaignPrice },
      }),
    },
  };
  return {
    ...line.subscription,
    subscriptionName: speed.name,
    mainProduct,
    speed: { down: speed.down, up: speed.up, unit: 'mbps' },
  };
}

// Like the real service, it leaves an empty list out.
on('fixedsubscriptionv2getFixedSubscriptions', ({ customer: { fixedLines } }) => ({
  ...(fixedLines.length && { subscriptions: fixedLines.map(toFixedSubscription) }),
  suppressions: [],
}));

on('fixedsubscriptionv2getFixedSubscription', ({ customer, params }) =>
  toFixedSubscription(findFixedLine(customer, params.subscriptionId)),
);

on('getFixedDevices', ({ customer }) => ({ devices: customer.fixedLines.flatMap(({ devices }) => devices) }));

on('getOwnerDetails', ({ customer, params }) => ({
  customer: toPerson(findFixedLine(customer, params.subscriptionId).owner),
}));
on('getPayerDetails', ({ customer, params }) => ({
  customer: toPerson(findFixedLine(customer, params.subscriptionId).payer),
}));
on('getUserDetails', ({ customer, params }) => ({
  customer: toPerson(findFixedLine(customer, params.subscriptionId).user),
}));
