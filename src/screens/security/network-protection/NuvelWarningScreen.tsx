import { openUrlSharingSystemBrowserContext } from '@/core/browser';
import { captureException } from '@/core/captureException';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';

/** The filter opens this screen after it has blocked a dangerous web page. */
export function NuvelWarningScreen({
  params: { blockedItem },
  navigation,
}: ScreenProps<'NuvelWarningScreen'>) {
  const snacks = useSnackService();
  const page = remoteText('URLreadMoreNuvelSurf');
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([
        {
          data: [
            {
              type: 'standaloneProductIcon',
              key: 'product_icon',
              props: { icon: 'TavrelIcon', size: 'S', align: 'center' },
            },
          ],
        },
        {
          data: [
            {
              type: 'titleTextLarge',
              key: 'title',
              props: { title: getString('nuvel_fireshield_alert_page_title'), alignment: 'center' },
            },
            blockedItem && {
              type: 'subtitleText',
              key: 'blockedItem',
              props: { title: blockedItem, alignment: 'center' },
            },
            makeText('tavrel_description', getString('nuvel_surf_description'), 'center'),
          ],
        },
      ])}
      stickyFooter={makeGroup('footer_stack', [
        page &&
          makeButton('read_more', {
            label: getString('nuvelsurf_read_more_text'),
            onPress: () => void openUrlSharingSystemBrowserContext(page, snacks).catch(captureException),
          }),
        makeButton('close_button', {
          type: 'tertiary',
          label: getString('generic_close'),
          onPress: () => {
            if (navigation.canGoBack()) navigation.goBack();
            else navigation.replace('SecurityScreen');
          },
        }),
      ])}
    />
  );
}
