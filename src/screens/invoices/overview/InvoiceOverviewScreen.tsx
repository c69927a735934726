import { useRef, useState } from 'react';
import { useGetFacadeBundles } from '@/api-client';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { useFeature } from '@/core/remote-config/useFeature';
import { Screen } from '@/framework/content/Screen';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useHeaderScrollToTop } from '@/framework/navigation/useHeaderScrollToTop';
import { hasLyndaroSubscription } from '@/screens/front-page/model/hasLyndaroSubscription';
import { readBundles } from '@/screens/front-page/model/readBundles';
import { refetchStale, useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import type { MergedTransaction } from '../model/mergeTransactions';
import { useAllMergedTransactions } from '../model/useAllMergedTransactions';
import { useSubscriptionsWithInvoiceControl } from '../model/useSubscriptionsWithInvoiceControl';
import { type CustomerSegment, makeInvoiceOverviewContent } from './makeInvoiceOverviewContent';

export function InvoiceOverviewScreen({
  navigation,
}: Pick<ScreenProps<'InvoiceOverviewScreen'>, 'navigation'>) {
  const { data, answers, refetch } = useAllMergedTransactions();
  useKeepFresh(() => Promise.all(answers.map(refetchStale)));
  const control = useSubscriptionsWithInvoiceControl();
  const isControlInApp = useFeature('featureFlagShowInvoiceControl');
  const isStreamingShown = useFeature('featureFlagShowLyndaro');
  const bundles = useGetFacadeBundles({ query: { enabled: isStreamingShown, queryFn: readBundles } });
  const openLink = useTrustedLinkOpener();
  const [segment, setSegment] = useState<CustomerSegment>('PRIVATE');
  const [expanded, setExpanded] = useState<Readonly<Record<number, boolean>>>({});
  const list = useRef<ContentListHandle>(null);
  useHeaderScrollToTop({ ref: list, isLargeHeader: true });

  const open = ({ internalType, invoiceId }: MergedTransaction) => {
    if (internalType === 'ftvInvoice') navigation.navigate('FTVInvoiceDetails', { invoiceId });
    else if (internalType === 'creditMemo' || internalType === 'ftvCreditMemo')
      navigation.navigate('CreditMemoDetailsScreen', {
        creditId: invoiceId,
        memoType: internalType === 'creditMemo' ? 'mobileCreditMemo' : 'ftvCreditMemo',
      });
    else navigation.navigate('MobileInvoiceDetails', { invoiceId });
  };
  const openInvoiceControl = () => {
    const [first, ...others] = control.subscriptions;
    if (!isControlInApp) openLink(remoteText('URLInvoiceControl'));
    else
      navigation.navigate('InvoiceControlOverviewScreen', {
        msisdn: others.length ? undefined : first?.msisdn,
      });
  };
  const hasStreaming =
    isStreamingShown &&
    hasLyndaroSubscription({
      bundles: bundles.data?.subscribedBundles,
      isLoading: bundles.isPending,
      error: bundles.error,
    });

  return (
    <Screen
      ref={list}
      layout="default"
      refreshHandlers={[refetch, control.answer.refetch, ...(isStreamingShown ? [bundles.refetch] : [])]}
      content={makeInvoiceOverviewContent({
        months: data,
        answers,
        segment,
        onSegment: setSegment,
        expanded,
        onToggleExpanded: (month) => setExpanded((months) => ({ ...months, [month]: !months[month] })),
        openStreamingInvoices: hasStreaming ? () => openLink(remoteText('URLLyndaroInvoice')) : undefined,
        invoiceControl: control.subscriptions.length
          ? { open: openInvoiceControl, isInApp: isControlInApp }
          : undefined,
        invoiceControlFailure: control.isUnread ? control.answer : undefined,
        onOpen: open,
      })}
    />
  );
}
