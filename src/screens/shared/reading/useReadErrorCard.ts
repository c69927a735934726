import { makeErrorInfo } from '@/core/errors';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { failureOf } from './failureOf';
import { makeReadErrorCard, type ReadErrorCard } from './makeReadErrorCard';

/** Returns `makeReadErrorCard`, for developers with a button that opens the details of the error in place of the retry. */
export function useReadErrorCard(): typeof makeReadErrorCard {
  const navigation = useAppNavigation();
  const [isDeveloper] = usePreference('_devMode');
  if (!isDeveloper) return makeReadErrorCard;
  return (error: unknown, _onRetry: unknown, card: ReadErrorCard = {}) => {
    const failure = failureOf(error);
    const { description = failure.description } = card;
    const errorInfo = { errorMessage: failure.httpMessage, ...makeErrorInfo(description, error) };
    const showDetails = () => navigation.navigate('ErrorDetailsScreen', { errorInfo });
    return makeReadErrorCard(error, showDetails, {
      ...card,
      description,
      button: getString('generic_read_more'),
    });
  };
}
