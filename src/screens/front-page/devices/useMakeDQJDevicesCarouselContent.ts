import { useGetMySubscriptionProduct } from '@/api-client';
import type { FixedConsumerAddon } from '@/api-client/services/fixed-consumer/types';
import { pricePerMonth } from '@/core/format/pricePerMonth';
import { isSameId } from '@/core/isSameId';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { useGetUniqueDQJSubs } from '@/screens/internet-and-tv/model/useGetUniqueDQJSubs';
import type { FixedDevicesResult } from '../types';
import { makeDevicesCarouselItem } from './makeDevicesCarouselItem';

function isDevice({ classifications = [] }: FixedConsumerAddon): boolean {
  const id = remoteText('fixedConsumerDeviceClassificationID');
  const type = remoteText('fixedConsumerDeviceClassificationType');
  return classifications.some(
    ({ classificationId, classificationType }) =>
      isSameId(classificationId, id) && String(classificationType) === type,
  );
}

/** The cards of the equipment that the newer platform keeps as add-ons of its internet subscriptions. */
export function useMakeDQJDevicesCarouselContent(subscriptionInView: string | undefined): FixedDevicesResult {
  const { data: subscriptions, isLoading } = useGetUniqueDQJSubs(useFeature('featureFlagShowInternetTab'));
  const subscription = subscriptions.find(({ subscriptionIdentifier }) =>
    isSameId(subscriptionIdentifier.value, subscriptionInView),
  );
  const devices = subscription?.addonProducts?.filter(isDevice) ?? [];
  const { type, value } = subscription?.subscriptionIdentifier ?? {};
  const product = useGetMySubscriptionProduct(type, value, undefined, {
    query: { enabled: devices.length > 0 },
  });
  return {
    isLoading,
    content: devices.map(({ productOfferId, name }, index) => {
      const details = product.data?.addonProducts?.find((addon) => addon.productOfferId === productOfferId);
      const price = details?.monthlyDiscount?.discountedPrice?.price ?? details?.monthlyListPrice?.price;
      return {
        subscriptionKey: subscriptionInView,
        content: makeDevicesCarouselItem({
          // A home may have several of the same.
          key: `${productOfferId}_${index}`,
          name,
          imageUri: details?.texts?.find(({ textName }) => textName === 'PRODUCT_IMAGE')?.textValue,
          price: {
            text: price === undefined ? '' : pricePerMonth(price),
            isLoading: product.isLoading,
          },
        }),
      };
    }),
  };
}
