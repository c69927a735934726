import { useGetUserIds } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';

/** Opened by a campaign's link, which names a subscription and a new plan. Moves on to the order summary. */
export function UpsaleScreen({ params: { subject: msisdn, poid }, navigation }: ScreenProps<'UpsaleScreen'>) {
  const { data, error } = useGetUserIds(getPrefixForMsisdn(msisdn));
  // May be empty, since the order of a change names no user.
  const userId = data?.userCustomer?.userId ?? data?.user ?? '';

  useMoveOn(data !== undefined, () =>
    navigation.replace('FFOrderSubscriptionScreen', {
      changeSubscriptions: [{ msisdn, userId, productId: poid }],
    }),
  );

  if (!data && error)
    return (
      <FeedbackLayout
        status="critical"
        title={getString('generic_error')}
        body={getString('generic_please_try_again_later')}
        primaryFooterButton={{ label: getString('generic_back'), onPress: () => navigation.goBack() }}
      />
    );
  return (
    <Screen
      layout="default"
      content={makeScreenContent([{ data: makeLoadingSection('loading', 'large') }])}
    />
  );
}
