import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useLinkOpener } from '@/framework/navigation/linkOpener';

/** Tells an employee how the company's subscription comes into the app. */
export function RegisterUserScreen() {
  const openLink = useLinkOpener();
  return (
    <Screen
      layout="largeMargin"
      content={makeScreenContent([
        {
          key: 'info',
          data: [
            {
              type: 'circleIconGraphic',
              key: 'person',
              props: { size: 'S', variant: 'primary', icon: 'PersonIcon' },
            },
            makeText('description', getString('register_as_user_description')),
          ],
        },
      ])}
      stickyFooter={makeButton('web_button', {
        label: getString('register_as_user_button_title'),
        onPress: () => openLink(remoteText('URLkelvara')),
      })}
    />
  );
}
