import { MAX_STRING_LENGTH_CAROUSEL_CARD, truncateIfNeeded } from '@/core/format/text';
import { makeCard } from '@/framework/content/commonItems';
import type { StackItem } from '@/framework/content/types';

interface FixedDeviceCard {
  key: string;
  name?: string;
  tagline?: string;
  imageUri?: string;
  price?: { text: string; isLoading: boolean };
}

/** A router, decoder or other equipment at home. */
export const makeDevicesCarouselItem = ({
  key,
  name = '',
  tagline,
  imageUri = '',
  price,
}: FixedDeviceCard): StackItem =>
  makeCard({ key, fillContainer: true }, [
    {
      type: 'hardwareVertical',
      key: `${key}_vertical_card`,
      props: {
        title: truncateIfNeeded(name, MAX_STRING_LENGTH_CAROUSEL_CARD),
        tagline: tagline ? [tagline] : undefined,
        uri: imageUri,
      },
    },
    price &&
      (price.text || price.isLoading) && {
        type: 'detailsText',
        key: 'detailsLine',
        isLoading: price.isLoading,
        props: { details: price.text },
      },
  ]);
