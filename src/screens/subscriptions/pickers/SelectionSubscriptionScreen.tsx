import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getInitials } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeNoNumbersCard } from '../model/makeNoNumbersCard';
import { type OnSubscriptionPicked, useOnSubscriptionPicked } from '../model/subscriptionPicker';
import {
  type MobileSubscriptionWithUser,
  useGetMobileSubscriptionsWithUser,
} from '../model/useGetMobileSubscriptionsWithUser';

/** The screen that opens with the chosen number if none waits for it, such as after a reload of the page. */
const destinations = {
  hasDataPackages: 'DataPurchaseScreen',
  hasInvoiceControl: 'InvoiceControlOverviewScreen',
  none: 'SubscriptionOverview',
} as const;

const makeList = (subscriptions: MobileSubscriptionWithUser[], onPicked: OnSubscriptionPicked) =>
  makeScreenStack(
    subscriptions.map(({ msisdn, name, user }) => ({
      onPress: () => onPicked(msisdn),
      blocks: [
        {
          type: 'avatarIcon',
          key: msisdn,
          props: {
            title: formatMsisdn(msisdn),
            tagline: name,
            initials: getInitials(user),
            isInteractive: true,
          },
        },
      ],
    })),
    'subscription_list',
  );

/** Lets the user choose one of their numbers for the screen that asked. A single one is chosen automatically. */
export function SelectionSubscriptionScreen({
  params: { showOnlySubscriptionsWhich },
  navigation,
}: ScreenProps<'SelectionSubscriptionScreen'>) {
  const { data, answers, error, isPending, refetch } =
    useGetMobileSubscriptionsWithUser(showOnlySubscriptionsWhich);
  const onSubscriptionPicked = useOnSubscriptionPicked(showOnlySubscriptionsWhich);
  const isFocused = useIsFocused();
  // After a failed read the list may be incomplete.
  const onlyNumber = data?.length === 1 && !error ? data[0]?.msisdn : undefined;
  // The list of an earlier visit may lack a new number.
  const isReading = checkNone(answers).state === 'reading';

  useEffect(() => {
    if (onlyNumber && !isReading && onSubscriptionPicked && isFocused) onSubscriptionPicked(onlyNumber);
  }, [onlyNumber, isReading, onSubscriptionPicked, isFocused]);

  const choose = (msisdn: string) => {
    // A second tap while the screen slides away would choose again.
    if (!navigation.isFocused()) return;
    if (onSubscriptionPicked) onSubscriptionPicked(msisdn);
    else navigation.popTo(destinations[showOnlySubscriptionsWhich ?? 'none'], { msisdn });
  };
  const makeRows = (): OptionalItem[] => {
    if (onlyNumber && onSubscriptionPicked) return makeLoadingSection('loading', 'large');
    if (data?.length) return [makeList(data, choose), error && makeReadErrorCard(error, refetch)];
    return makeMissingContent(answers, { isBusy: isPending, spinnerSize: 'large', none: makeNoNumbersCard });
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([{ key: 'subscriptions', data: makeRows() }])}
    />
  );
}
