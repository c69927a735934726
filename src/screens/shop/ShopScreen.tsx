import { useLayoutEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { PendingScreen } from '@/framework/content/PendingScreen';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { withoutEmptyRows } from '@/framework/content/withoutEmptyRows';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useHeaderScrollToTop } from '@/framework/navigation/useHeaderScrollToTop';
import { makeShoppingCartFooter } from '@/screens/order-flow/model/makeShoppingCartFooter';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { addLinks } from './addLinks';
import { useCleanUpCart } from './model/useCleanUpCart';
import { useShoppingCartItemCount } from './model/useShoppingCartState';
import { type ShopElement, useShopTabDataFromAws } from './useShopTabDataFromAws';

/** False for an item that lacks what it consists of. */
const isComplete = (item: OptionalItem) =>
  !!item &&
  typeof item.props === 'object' &&
  (item.type !== 'stack' || !!item.props.slots?.every(({ blocks }) => Array.isArray(blocks)));

/**
 * The operator may use a key twice, which would leave an old item on the page. With its content in the key, a corrected
 * item is mounted anew.
 */
const withOwnKey = (item: OptionalItem, place: number) =>
  ({ ...item, key: `${place} ${JSON.stringify(item)}` }) as ContentItem;

/** What is missing in one item mustn't break the rest of the shop. */
const takeSections = (elements: readonly ShopElement[]): ScreenSection[] =>
  elements.flatMap((element, place) => {
    if (!element || element.type === 'HERO') return [];
    const data = withoutEmptyRows((element.data ?? []).filter(isComplete).map(withOwnKey));
    return data.length ? [{ ...element, key: String(place), data, mayHoldFaults: true }] : [];
  });

function useShopDebugStack(openSettings: () => void): ContentItem | undefined {
  const [isDebugging] = usePreference('_devShopDebugMode');
  if (!isDebugging) return undefined;
  return makeButton('dev_settings', { size: 'XS', label: 'Dev settings', onPress: openSettings });
}

/** The first screen of the shop tab. The operator decides what it shows. */
export function ShopScreen({ navigation }: ScreenProps<'Shop'>) {
  const { width, height } = useWindowDimensions();
  const list = useRef<ContentListHandle>(null);
  const shop = useShopTabDataFromAws();
  const { data, error, refetch } = shop;
  const openLink = useLinkOpener();
  const cartItemCount = useShoppingCartItemCount();
  // A page reload may have interrupted the change of an item.
  useCleanUpCart();
  const developerFooter = useShopDebugStack(() =>
    navigation.navigate('ShoppingTestSettingsBottomSheetScreen'),
  );

  const firstHero = data?.find((element) => element?.type === 'HERO');
  const hero = firstHero && 'image' in firstHero && firstHero.image ? firstHero : undefined;
  const hasHero = hero !== undefined;
  useHeaderScrollToTop({ ref: list, isLargeHeader: !hasHero });
  useLayoutEffect(() => navigation.setOptions({ headerShown: !hasHero }), [navigation, hasHero]);

  if (!data && !error) return <PendingScreen />;

  const sections = takeSections(addLinks(data ?? [], openLink));
  const shared = {
    ref: list,
    content: makeScreenContent(
      sections.length || hero
        ? sections
        : [{ data: makeMissingContent(shop, { description: getString('generic_unable_to_fetch') }) }],
    ),
    stickyFooter:
      makeShoppingCartFooter(cartItemCount, () => navigation.navigate('CheckoutScreen')) ?? developerFooter,
  };
  if (!hero) return <Screen {...shared} layout="default" refreshHandlers={[refetch]} />;
  const { image, link } = hero;
  return (
    <Screen
      {...shared}
      layout="hero"
      headerImage={{ uri: image }}
      headerImageHeight={Math.min(width, height)}
      onPress={link ? () => openLink(link) : undefined}
      pressLabel={getString('generic_campaign')}
    />
  );
}
