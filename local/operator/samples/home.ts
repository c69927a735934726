import type { PersonData } from '../people/PersonData';
import type { Samples } from './Samples';

const fixedLines = (customer: PersonData) =>
  customer.fixedLines.map(({ subscription: { id } }) => ({ params: { subscriptionId: id } }));

const speedChanges = (customer: PersonData) =>
  customer.fixedLines.flatMap(({ subscription: { id }, speed }) =>
    speed
      ? [
          {
            params: { id },
            body: {
              subscriptionId: id,
              offerId: `offer-${speed.access}`,
              valueChain: 'FTV' as const,
              personals: { email: 'arne@solbakkmyr.example', phoneNumber: '' },
              products: { BB: { productId: String(speed.id + 1), technologyType: speed.access } },
            },
          },
        ]
      : [],
  );

const consumerLines = (customer: PersonData) =>
  customer.consumerLines.map(({ identifier }) => ({
    params: { subscriptionIdentifierType: identifier.type, subscriptionId: String(identifier.value) },
  }));

const pricePlans = () => ['112', '113'].map((pricePlanId) => ({ params: { pricePlanId } }));

/** Internet, TV and streaming. */
export const homeSamples: Samples = {
  fixedsubscriptionv2getFixedSubscription: fixedLines,
  getOwnerDetails: fixedLines,
  getPayerDetails: fixedLines,
  getUserDetails: fixedLines,
  getAllOffersForSubscription: fixedLines,
  fixedorderv1validateChangeOrder: speedChanges,
  placeChangeOrder: speedChanges,
  getMySubscriptionProduct: consumerLines,
  getMyAlternativeSubscriptionProducts: consumerLines,
  submitMyChangeOrder: ({ consumerLines }) =>
    consumerLines.map(({ identifier, speedId }) => ({
      body: {
        accessType: 'FIBER',
        subscriptionIdentifier: identifier,
        subscriptionProduct: { productOfferId: speedId === 64103 ? 64104 : 64103, parameters: [] },
      },
    })),

  getFacadeBundles: ({ streamingBundles }) => (streamingBundles.length ? [{}] : []),
  getFacadeThirdPartyStatus: ({ streamingBundles }) =>
    streamingBundles.flatMap(({ bundleId, subscribedPlanVariant = [] }) =>
      subscribedPlanVariant.map(({ partnerId }) => ({ params: { bundleId, partnerId } })),
    ),
  getTuvraSubscription: ({ tvSubscriptions }) =>
    tvSubscriptions.map(({ subscriptionId }) => ({ params: { subscriptionId } })),
  getTuvraProductCatalog: pricePlans,
  getTuvraMetadata: pricePlans,
  getTuvraDefaultSetup: pricePlans,
};
