import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getInitials } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import { type OnSubscriptionPicked, useOnSubscriptionPicked } from '../model/subscriptionPicker';
import {
  type MobileSubscriptionWithUser,
  useGetMobileSubscriptionsWithUser,
} from '../model/useGetMobileSubscriptionsWithUser';

/** Where a number leads that no screen waits for, such as after a reload of the page. */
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
  const { data, error, isPending, isOutdated, refetch } =
    useGetMobileSubscriptionsWithUser(showOnlySubscriptionsWhich);
  const answer = useOnSubscriptionPicked(showOnlySubscriptionsWhich);
  const isFocused = useIsFocused();
  // After a failed read the list may be incomplete.
  const onlyNumber = data?.length === 1 && !error ? data[0]?.msisdn : undefined;

  useEffect(() => {
    if (onlyNumber && !isOutdated && answer && isFocused) answer(onlyNumber);
  }, [onlyNumber, isOutdated, answer, isFocused]);

  const makeRows = (): ContentItem[] => {
    const onPicked = (msisdn: string) => {
      // A second tap while the screen slides away would answer again.
      if (!navigation.isFocused()) return;
      if (answer) answer(msisdn);
      else navigation.popTo(destinations[showOnlySubscriptionsWhich ?? 'none'], { msisdn });
    };
    const rows: ContentItem[] = data?.length ? [makeList(data, onPicked)] : [];
    if (error) rows.push(makeReadErrorCard(error, refetch));
    if (rows.length) return rows;
    const title = getString('birthday_screen_no_subscriptions_card_title');
    const description = getString('birthday_screen_no_subscriptions_card_description');
    return [makeFeedbackCard(title, description, 'info')];
  };
  const isWaiting =
    ((isPending || isOutdated) && !data?.length) || (onlyNumber !== undefined && answer !== undefined);
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        isWaiting
          ? { data: makeLoadingSection('loading', 'large') }
          : { key: 'subscriptions', data: makeRows() },
      ])}
    />
  );
}
