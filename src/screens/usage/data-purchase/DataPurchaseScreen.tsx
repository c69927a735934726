import { useEffect, useEffectEvent } from 'react';
import { useGetMobileSubscriptions } from '@/api-client';
import { isSameNumber } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { useSubscriptionSelectionScreenDelegate } from '@/screens/subscriptions/model/subscriptionPicker';
import { DataPurchase } from './DataPurchase';

const makeNothingChosen = (): ContentItem[] => [
  {
    type: 'standaloneProductIcon',
    key: 'no_data',
    props: { icon: 'NoDataIcon', size: 'XL', align: 'center' },
  },
  {
    type: 'text',
    key: 'no_subscription',
    props: {
      alignment: 'center',
      children: getString('services_data_purchase_no_subscription_chosen_description'),
    },
  },
];

const makeChoices = (onPick: () => void, onBack: () => void): ContentItem =>
  makeGroup('choices', [
    makeButton('pick', { label: getString('pick_subscription_title'), onPress: onPick }),
    makeButton('back', { type: 'tertiary', label: getString('generic_back'), onPress: onBack }),
  ]);

/** Sells data or speed for one of the customer's subscriptions. If a link names none, the customer chooses it first. */
export function DataPurchaseScreen({ params, navigation }: ScreenProps<'DataPurchaseScreen'>) {
  const { msisdn } = params;
  const subscriptions = useGetMobileSubscriptions();
  const subscription = subscriptions.data?.find((candidate) => isSameNumber(candidate.msisdn, msisdn));
  const { showPicker } = useSubscriptionSelectionScreenDelegate(
    // Takes this screen's place, or else the way back would open the picker again.
    (choice) => navigation.popTo('SelectionSubscriptionScreen', choice),
    (picked) =>
      navigation.popTo('DataPurchaseScreen', { serviceType: 'DATA_PURCHASE', ...params, msisdn: picked }),
    'hasDataPackages',
  );
  const askForNumber = useEffectEvent(() => {
    if (!msisdn) showPicker();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks again when the number has gone
  useEffect(() => askForNumber(), [msisdn]);

  if (subscription)
    return <DataPurchase params={params} navigation={navigation} subscription={subscription} />;
  const { state, say } = checkNone(subscriptions);
  return (
    <Screen
      layout="default"
      content={makeScreenContent([{ data: say ? makeNothingChosen() : makeMissingContent(subscriptions) }])}
      stickyFooter={
        subscriptions.data && state !== 'reading'
          ? makeChoices(showPicker, () => navigation.goBack())
          : undefined
      }
    />
  );
}
