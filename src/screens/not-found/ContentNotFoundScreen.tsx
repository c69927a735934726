import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { maskLink } from '@/access/masks';
import { openUrlSharingSystemBrowserContext } from '@/core/browser';
import { captureException } from '@/core/captureException';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps, TabName } from '@/framework/navigation/types';
import { links } from '@/platform/links';

async function report(path: string) {
  const launchAddress = await links.getInitial();
  captureException(new Error('content-not-found'), {
    path: maskLink(path),
    ...(launchAddress && { deepLinkURL: maskLink(launchAddress) }),
  });
}

const shortcut = (key: string, text: TextKey, icon: UIIconName, onPress: () => void): ContentItem => ({
  type: 'linkGroupItem',
  key,
  props: { text: getString(text), icon, onPress },
});

/** Shown for links that match no screen. */
export function ContentNotFoundScreen({ navigation }: ScreenProps<'ContentNotFoundScreen'>) {
  const { path = '' } = useRoute();
  useEffect(() => {
    report(path).catch(captureException);
  }, [path]);

  const goTo = (tab: TabName, screen: 'PersonalOverview' | 'Shop' | 'InvoiceOverviewScreen') => () => {
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    // A tab that wasn't open yet still gets its first screen below.
    navigation.navigate(tab, { screen, pop: true, initial: false });
  };
  const openCustomerCare = () => {
    openUrlSharingSystemBrowserContext(remoteText('URLcustomerCareDozeZizuvar')).catch(captureException);
  };

  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: [
            {
              type: 'circleIconGraphic',
              key: 'questionMarkIcon',
              props: { icon: 'QuestionIcon', size: 'S', variant: 'secondary' },
            },
          ],
        },
        {
          title: getString('generic_page_not_found'),
          data: [makeText('pageNotFoundBody', getString('page_not_found_body'))],
        },
        {
          title: getString('generic_shortcuts'),
          data: [
            shortcut(
              'frontpage_action',
              'generic_frontpage',
              'ChevronRightIcon',
              goTo('MainStack', 'PersonalOverview'),
            ),
            shortcut('shop_action', 'tab_shop', 'ChevronRightIcon', goTo('ShopStack', 'Shop')),
            shortcut(
              'invoice_action',
              'invoice_overview_navigation_title',
              'ChevronRightIcon',
              goTo('MainStack', 'InvoiceOverviewScreen'),
            ),
            shortcut(
              'customer_care_action',
              'available_subscription_customer_service_section_link',
              'ExternalLinkIcon',
              openCustomerCare,
            ),
          ],
        },
      ])}
    />
  );
}
