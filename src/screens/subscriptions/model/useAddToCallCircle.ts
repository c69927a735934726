import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { trackCallCircleAction } from '@/access/analytics/events';
import { getErrorDescription } from '@/core/errors';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { useAnalyticsService, useSnackService } from '@/core/locator/ServiceLocatorContext';
import { networkState$ } from '@/core/networkState';
import { getString } from '@/core/texts/getString';
import { useIsGone } from '@/screens/shared/useIsGone';
import { changeCallCircle } from './changeCallCircle';
import { invalidateSubscriptionReads } from './invalidateSubscriptionReads';
import { readPhoneNumber } from './readPhoneNumber';

/** The number field and its button. A number stays in the field until it is in the circle. */
export function useAddToCallCircle(msisdn: string) {
  const queryClient = useQueryClient();
  const analyticsService = useAnalyticsService();
  const snackService = useSnackService();
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const [isOrdering, setIsOrdering] = useState(false);
  const isTaken = useRef(false);
  const isGone = useIsGone();

  const number = readPhoneNumber(text);
  const type = (typed: string) => {
    setText(typed);
    setError(undefined);
  };

  const add = async () => {
    if (!number || isTaken.current) return;
    isTaken.current = true;
    setIsOrdering(true);
    setError(undefined);
    try {
      await changeCallCircle(msisdn, { add: number, otherRefusal: 'generic_error' });
      trackCallCircleAction('call_circle', analyticsService, 'added to circle');
      setText((typed) => (readPhoneNumber(typed) === number ? '' : typed));
    } catch (failure) {
      const description = networkState$.get().isConnected
        ? getErrorDescription(failure)
        : getString('network_error_no_connection_popup_title');
      if (isGone.current) snackService.showSnack([formatMsisdn(number), description]);
      else setError(description);
    }
    isTaken.current = false;
    setIsOrdering(false);
    // Also after a failure: the order may have reached the service.
    void invalidateSubscriptionReads(queryClient);
  };

  return { text, type, error, isOrdering, isValid: number !== '', add: () => void add() };
}
