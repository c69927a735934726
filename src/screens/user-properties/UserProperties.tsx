import { useEffect, useEffectEvent, useState } from 'react';
import { setCustomValueForFeedback } from '@/access/feedback';
import { captureException } from '@/core/captureException';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { type CustomerFacts, makeUserProperties } from './makeUserProperties';
import { useCustomerFacts } from './useCustomerFacts';

function describeCustomer(facts: CustomerFacts) {
  try {
    return makeUserProperties(facts);
  } catch (error) {
    captureException(new Error('failed to track user info'), { error });
    return undefined;
  }
}

function CustomerReader({ onSent }: { onSent: () => void }) {
  const analyticsService = useAnalyticsService();
  const facts = useCustomerFacts();
  const send = useEffectEvent(() => {
    const properties = facts && describeCustomer(facts);
    if (!properties) return;
    analyticsService.setUserProperties(properties);
    for (const [key, value] of Object.entries(properties)) setCustomValueForFeedback({ key, value });
    onSent();
  });
  const isKnown = facts !== undefined;
  useEffect(() => {
    if (isKnown) send();
  }, [isKnown]);
  return null;
}

/** Tells analytics and surveys once what kind of customer this is. Draws nothing. */
export function UserProperties() {
  const [isSent, setIsSent] = useState(false);
  // The reader goes once it is done: every change would have all that it reads requested again.
  return isSent ? null : <CustomerReader onSent={() => setIsSent(true)} />;
}
