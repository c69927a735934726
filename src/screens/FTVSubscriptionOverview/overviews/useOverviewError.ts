import { makeErrorInfo } from '@/core/errors';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import { makeErrorCard } from '@/framework/layouts/cards/makeErrorCard';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { failureOf } from '@/screens/shared/failureOf';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';

/** Stands in for an overview that couldn't be read. Developers get the details of the failure. */
export function useOverviewError() {
  const navigation = useAppNavigation();
  const [isDeveloper] = usePreference('_devMode');
  const title = getString('generic_error_message');
  const key = 'sub_data_error';

  const makeCard = (error: unknown, refetch: () => unknown) => {
    if (!isDeveloper) return makeReadErrorCard(error, refetch, { title, key });
    const { description, errorCode } = failureOf(error);
    const info = errorCode === undefined ? undefined : getString('generic_error_code__format', { errorCode });
    return makeErrorCard(title, description ?? title, info, key, {
      title: getString('generic_read_more'),
      action: () =>
        navigation.navigate('ErrorDetailsScreen', { errorInfo: makeErrorInfo(description, error) }),
    });
  };
  return (error: unknown, refetch: () => unknown): ScreenSection[] => [
    { type: 'blank', key: 'error', data: [makeCard(error, refetch)] },
  ];
}
