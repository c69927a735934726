import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';

/** Leads to the checkout; missing while the cart is empty. */
export function makeShoppingCartFooter(itemCount: number, onPress: () => void): ContentItem | undefined {
  if (!itemCount) return undefined;
  const description =
    itemCount === 1
      ? getString('shopping_cart_subscription_singular')
      : getString('shopping_cart_subscription_plural__format', { value: itemCount });
  return makeGroup('shoppingcart', [
    {
      type: 'titleDescription',
      key: 'shoppingcart-title',
      props: { title: getString('shopping_cart_title'), description, isInteractive: false },
    },
    makeButton('shoppingcart-button', { label: getString('shopping_cart_continue'), onPress }),
  ]);
}
