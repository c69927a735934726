import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { Failure } from '@/screens/shared/reading/queryState';
import { useReadErrorCard } from '@/screens/shared/reading/useReadErrorCard';

interface FTVSubscriptionOverviewProps {
  content: ScreenSection[];
  /** Why the subscription can't be shown. */
  failure: Failure;
  /** One for each part of the page: after an outage, all of them may be missing. */
  refetches: (() => unknown)[];
}

/** The page of one internet or TV subscription. */
export function FTVSubscriptionOverview({ content, failure, refetches }: FTVSubscriptionOverviewProps) {
  const makeErrorCard = useReadErrorCard();
  const retry = () => {
    for (const refetch of refetches) void refetch();
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={refetches}
      content={makeScreenContent(
        failure
          ? [{ data: [makeErrorCard(failure, retry, { title: getString('generic_error_message') })] }]
          : content,
      )}
    />
  );
}
