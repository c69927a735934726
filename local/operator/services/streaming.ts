import type { StreamingBundle } from '@/api-client/services/lyndaro/types';
import type { SubscribedPlanVariantPartnerId } from '@/api-client/value-sets';
import { on } from '../api/on';
import { notFound } from '../api/refuse';
import { partners } from '../catalogue/streaming';
import { local } from '../people/build/text';

/** Streaming services in one subscription, with those that the customer logged in to. */
export interface HeldBundle extends StreamingBundle {
  activated: SubscribedPlanVariantPartnerId[];
}

on('getFacadeBundles', ({ customer }) => {
  if (!customer.streamingBundles.length) throw notFound('The streaming bundle');
  return { subscribedBundles: customer.streamingBundles.map(({ activated, ...bundle }) => bundle) };
});

on('getProductContent', () => ({ contents: partners }));

on('getFacadeThirdPartyStatus', ({ customer, params }) => {
  const bundle = customer.streamingBundles.find(({ bundleId }) => bundleId === params.bundleId);
  const variant = bundle?.subscribedPlanVariant?.find(({ partnerId }) => partnerId === params.partnerId);
  if (!bundle || !variant) throw notFound('The streaming service');
  const { partnerId } = variant;
  const activated = bundle.activated.includes(partnerId);
  return {
    bundleId: bundle.bundleId,
    partnerId,
    thirdPartyStatus: {
      activated,
      ...(!activated && { partnerActivationUrl: local(`/web/strommetjenester/${partnerId}/aktiver`) }),
    },
  };
});
