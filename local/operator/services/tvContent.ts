import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { findPricePlan } from '../catalogue/tv';

on('getTuvraSubscriptions', ({ customer }) => ({
  tvSubscriptions: customer.tvSubscriptions.map(
    ({ subscriptionId, pricePlanId, fixedSubscriptionId, address }) => ({
      type: 'TUVRA' as const,
      subscriptionId,
      pricePlanId,
      ...(fixedSubscriptionId && { fixedSubscriptionId }),
      ...(address && { address }),
    }),
  ),
}));

on('getTuvraSubscription', ({ customer, params }) => {
  const subscription = customer.tvSubscriptions.find(
    ({ subscriptionId }) => subscriptionId === params.subscriptionId,
  );
  if (!subscription) throw notFound('The TV subscription');
  return subscription;
});

function findPlan(id: string) {
  const plan = findPricePlan(id);
  if (!plan) throw notFound('The price plan');
  return plan;
}

on('getTuvraProductCatalog', ({ params }) => findPlan(params.pricePlanId).catalog);
on('getTuvraMetadata', ({ params }) => findPlan(params.pricePlanId).metadata);
on('getTuvraDefaultSetup', ({ params }) => findPlan(params.pricePlanId).defaultSetup);
