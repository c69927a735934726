import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import type { StickyFooterItem } from '@/framework/layouts/StickyFooter';

/** Leads to the checkout; missing while the cart is empty. */
export function makeShoppingCartFooter(itemCount: number, onPress: () => void): StickyFooterItem | undefined {
  if (!itemCount) return undefined;
  const description =
    itemCount === 1
      ? getString('shopping_cart_subscription_singular')
      : getString('shopping_cart_subscription_plural__format', { value: itemCount });
  const footer = makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'titleDescription',
            key: 'shoppingcart-title',
            props: { title: getString('shopping_cart_title'), description, isInteractive: false },
          },
          {
            type: 'button',
            key: 'shoppingcart-button',
            props: { type: 'primary', label: getString('shopping_cart_continue'), onPress },
          },
        ],
      },
    ],
    'shoppingcart',
    { canvas: true },
  );
  return { ...footer, opaqueBackground: true };
}
