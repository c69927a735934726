import { useState } from 'react';
import { trackCallCircleAction } from '@/access/analytics/events';
import { formatMsisdn, isSameNumber, readPhoneNumber } from '@/core/format/phoneNumbers';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { useSend } from '@/screens/shared/changing/useSend';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { changeCallCircle } from './changeCallCircle';
import { updateCallCircleOptimistically } from './updateCallCircleOptimistically';

/** The number field and its button. A number stays in the field until it is in the circle. */
export function useAddToCallCircle(msisdn: string) {
  const analyticsService = useAnalyticsService();
  const { isBusy, run } = useSend(`call circle of ${msisdn}`, invalidatedBySubscriptionChange);
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();

  const number = readPhoneNumber(text);
  const type = (typed: string) => {
    setText(typed);
    setError(undefined);
  };

  const add = () => {
    if (!number) return;
    setError(undefined);
    run({
      send: () => changeCallCircle(msisdn, { add: number, otherRefusal: 'generic_error' }),
      followUp: (queryClient) =>
        updateCallCircleOptimistically(queryClient, msisdn, (numbers) =>
          numbers.some((entry) => isSameNumber(entry.msisdn, number))
            ? numbers
            : [...numbers, { msisdn: number, locked: true }],
        ),
      onSuccess: () => {
        trackCallCircleAction('call_circle', analyticsService, 'added to circle');
        setText((typed) => (readPhoneNumber(typed) === number ? '' : typed));
      },
      onFailure: ({ title, description, reason }) => setError(reason === 'refused' ? description : title),
      subject: formatMsisdn(number),
    });
  };

  return { text, type, error, isOrdering: isBusy, isValid: number !== '', add };
}
