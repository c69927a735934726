import type { ProductIconName } from '@/design-system/product-icons';
import { makeScreenStack } from '../../content/makeScreenStack';
import { useLinkOpener } from '../../navigation/linkOpener';

interface LinkedCard {
  title: string;
  productIcon: ProductIconName;
  link?: string;
  tagline?: string;
  key?: string;
}

/** A product whose card opens a link, if that is an allowed one. */
export function useMakeProductIconLinkedCard({
  title,
  productIcon,
  link,
  tagline,
  key = `productIconLinked_${title}`,
}: LinkedCard) {
  const openLink = useLinkOpener();
  return makeScreenStack(
    [
      {
        onPress: () => openLink(link),
        blocks: [
          {
            type: 'productIcon',
            key: `${key}_row_1`,
            props: { productIcon, isInteractive: true, interactiveIcon: 'ExternalLinkIcon', title, tagline },
          },
        ],
      },
    ],
    key,
  );
}
