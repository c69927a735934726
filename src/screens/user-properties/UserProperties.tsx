import { useEffect, useEffectEvent, useRef } from 'react';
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

/** Tells analytics and surveys once what kind of customer this is. Draws nothing. */
export function UserProperties() {
  const analyticsService = useAnalyticsService();
  const facts = useCustomerFacts();
  const isSent = useRef(false);
  const send = useEffectEvent(() => {
    const properties = facts && !isSent.current && describeCustomer(facts);
    if (!properties) return;
    isSent.current = true;
    analyticsService.setUserProperties(properties);
    for (const [key, value] of Object.entries(properties)) setCustomValueForFeedback({ key, value });
  });
  const isKnown = facts !== undefined;
  useEffect(() => {
    if (isKnown) send();
  }, [isKnown]);
  return null;
}
