import { formatMsisdn, isSameNumber } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { BaseBottomSheetScreen } from '@/framework/sheets/BaseBottomSheetScreen';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { usePossiblePrimarySubscriptions } from '@/screens/subscriptions/model/usePossiblePrimarySubscriptions';
import { useSecurityNumber } from './useSecurityNumber';

/** Chooses the number whose services the security tab shows. */
export function SelectSecuritySubscriptionBottomSheetScreen({
  navigation,
}: ScreenProps<'SelectSecuritySubscriptionBottomSheetScreen'>) {
  const subscriptions = usePossiblePrimarySubscriptions();
  const { msisdn: chosen, choose } = useSecurityNumber();

  const makeContent = (): ContentItem[] => {
    if (!subscriptions.data) return makeMissingContent(subscriptions);
    return [
      makeChoiceCard(
        'optionscard',
        'radioButtonItem',
        subscriptions.data.map(({ subscriptionId, name, msisdn }) => {
          const number = formatMsisdn(msisdn);
          return {
            key: String(subscriptionId),
            description: name || number,
            info: name ? number : undefined,
            selected: isSameNumber(msisdn, chosen),
            onPress: () => choose(msisdn),
          };
        }),
      ),
    ];
  };
  return (
    <BaseBottomSheetScreen
      onDismiss={() => navigation.pop()}
      content={[
        {
          title: getString('select_subscription'),
          data: [
            {
              type: 'text',
              key: 'desc',
              props: { size: 'S', weight: 'Light', children: getString('select_subscription_body') },
            },
            ...makeContent(),
          ],
        },
      ]}
    />
  );
}
