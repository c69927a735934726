import { getCurrentDate } from '@/core/dates';
import { usePreference } from '@/core/preferences/usePreference';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';

/** As whom, and when, the shop is asked for its content. */
export function ShoppingTestSettingsBottomSheetScreen({
  navigation,
}: Pick<ScreenProps<'ShoppingTestSettingsBottomSheetScreen'>, 'navigation'>) {
  const [client, setClient] = usePreference('_devShopClient');
  const [subType, setSubType] = usePreference('_devShopSubType');
  const [date = getCurrentDate(), setDate] = usePreference('_devShopDate');
  const title = (key: string, text: string): ContentItem => ({
    type: 'titleTagline',
    key,
    props: { title: text, isInteractive: false },
  });
  const picker = (type: 'date' | 'time'): ContentItem => ({
    type: 'datePicker',
    key: type,
    props: { size: 'S', type, date, onChangeDate: (chosen) => chosen && setDate(chosen) },
  });
  return (
    <BaseBottomSheetScreen
      onDismiss={() => navigation.pop()}
      content={[
        {
          title: 'Shop test settings',
          data: [
            makeScreenStack(
              [
                {
                  onPress: () => setClient(client === 'iOS' ? 'android' : 'iOS'),
                  blocks: [title('client', `Client: ${client}`)],
                },
                {
                  onPress: () => setSubType(subType === 'bedrift' ? 'consumer' : 'bedrift'),
                  blocks: [title('subtype', `Subtype: ${subType}`)],
                },
                { blocks: [picker('date'), picker('time')] },
              ],
              'shop_settings',
            ),
            {
              type: 'disclaimerText',
              key: 'hint',
              props: { text: 'Close sheet to see changes!', alignment: 'center' },
            },
          ],
        },
      ]}
    />
  );
}
