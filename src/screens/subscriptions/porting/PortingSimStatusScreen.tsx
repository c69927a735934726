import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { getSimIconName } from '../model/sim-cards/simIcons';
import { canBePreInstalled, getPortingSimInfo } from './getPortingSimInfo';

/** When a number moves here, and what to do with its SIM card until then. */
export function PortingSimStatusScreen({ params, navigation }: ScreenProps<'PortingSimStatusScreen'>) {
  const { msisdn, iccId, isESim, status, type, dateString, timeString } = params;
  const openLink = useLinkOpener();
  const info = getPortingSimInfo(isESim, status, dateString, timeString);
  const isPreInstall = canBePreInstalled(isESim, status);
  const canInstall = isPreInstall && iccId !== '';

  useTitle(isPreInstall ? getString('PortingSimStatusScreen:pre_install_esim_screen_title') : info.title);

  const explanation: ContentItem =
    isPreInstall && !canInstall
      ? makeFeedbackCard(
          getString('PortingSimStatusScreen:eSim_with_no_IccId_error_title'),
          getString('PortingSimStatusScreen:eSim_with_no_IccId_error_description'),
          'warning',
        )
      : {
          type: 'htmlText',
          key: 'porting_info_text',
          props: { html: info.htmlText, linkOpener: openLink, alignment: 'center' },
        };
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([
        {
          data: [
            {
              type: 'standaloneProductIcon',
              key: 'porting_sim_icon',
              props: { icon: getSimIconName(type, { isESim }), size: 'M', align: 'center' },
            },
          ],
        },
        {
          data: [
            {
              type: 'onboardingTitleText',
              key: 'porting_title',
              props: { title: info.title, alignment: 'center' },
            },
            explanation,
            info.disclaimerText && {
              type: 'disclaimerText',
              key: 'disclaimer_text',
              props: { text: info.disclaimerText, alignment: 'center' },
            },
          ],
        },
      ])}
      stickyFooter={makeGroup(
        'footer_stack',
        canInstall
          ? [
              makeButton('primary_button', {
                label: getString('PortingSimStatusScreen:button_label_install_eSim'),
                onPress: () => navigation.replace('ESimActivationOverviewScreen', { iccId, msisdn }),
              }),
              makeButton('tertiary_button', {
                type: 'tertiary',
                label: getString('generic_back'),
                onPress: () => navigation.goBack(),
              }),
            ]
          : [
              makeButton('primary_button', {
                label: getString('PortingSimStatusScreen:button_label'),
                onPress: () => navigation.goBack(),
              }),
            ],
      )}
    />
  );
}
