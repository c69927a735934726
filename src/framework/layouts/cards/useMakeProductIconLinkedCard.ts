import type { ProductIconName } from '@/design-system/product-icons';
import { useLinkOpener } from '../../navigation/linkOpener';
import { makeScreenStack } from '../makeScreenStack';

/** A product whose card opens a link, if that is an allowed one. */
export function useMakeProductIconLinkedCard(
  title: string,
  productIcon: ProductIconName,
  link?: string,
  tagline?: string,
  key = `productIconLinked_${title}`,
) {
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
