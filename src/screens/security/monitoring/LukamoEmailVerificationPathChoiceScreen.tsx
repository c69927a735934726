import { useEffect, useState } from 'react';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { getReachableEmailApps } from './getReachableEmailApps';
import { makeSentToText } from './makeSentToText';

type EmailApps = Awaited<ReturnType<typeof getReachableEmailApps>>;

/** A new address is verified by the link in an e-mail, or by the code in it. */
export function LukamoEmailVerificationPathChoiceScreen({
  params: { emailAddress },
  navigation,
}: ScreenProps<'LukamoEmailVerificationPathChoiceScreen'>) {
  const openLink = useTrustedLinkOpener();
  const [apps, setApps] = useState<EmailApps>([]);
  useEffect(() => {
    void getReachableEmailApps().then(setApps);
  }, []);

  const footer = makeGroup('ways_to_verify', [
    makeButton('open_email_app', {
      label: getString('LukamoEmailVerificationPathChoiceScreen:primary_button_label'),
      disabled: !apps.length,
      onPress: () =>
        navigation.navigate('AppRouteActionSheetBottomSheetScreen', {
          title: getString('LukamoEmailVerificationPathChoiceScreen:email_app_selection_bottomSheet_title'),
          apps,
        }),
    }),
    makeButton('enter_code', {
      type: 'tertiary',
      label: getString('LukamoEmailVerificationPathChoiceScreen:tertiary_button_label'),
      onPress: () => navigation.navigate('LukamoEmailVerificationCodeEntryScreen', { emailAddress }),
    }),
  ]);
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([
        {
          key: 'icon',
          data: [
            {
              type: 'circleIconGraphic',
              key: 'email_icon',
              props: { icon: 'EmailIcon', size: 'S', variant: 'primary' },
            },
          ],
        },
        {
          key: 'texts',
          data: [
            {
              type: 'titleTextLarge',
              key: 'title',
              props: {
                title: getString('LukamoEmailVerificationPathChoiceScreen:title'),
                alignment: 'center',
              },
            },
            makeSentToText(emailAddress, openLink, 'center'),
            makeText(
              'action_info',
              getString('LukamoEmailVerificationPathChoiceScreen:action_info'),
              'center',
            ),
            {
              type: 'disclaimerText',
              key: 'disclaimer',
              props: {
                text: getString('LukamoEmailVerificationPathChoiceScreen:disclaimer'),
                alignment: 'center',
              },
            },
          ],
        },
      ])}
      stickyFooter={footer}
    />
  );
}
