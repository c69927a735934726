import { useEffect, useEffectEvent, useRef } from 'react';
import { setCustomValueForFeedback } from '@/access/feedback';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { makeUserProperties } from './makeUserProperties';
import { useCustomerFacts } from './useCustomerFacts';

/** Tells analytics and surveys once what kind of customer this is. Draws nothing. */
export function UserProperties() {
  const analyticsService = useAnalyticsService();
  const facts = useCustomerFacts();
  const isSent = useRef(false);
  const send = useEffectEvent(() => {
    if (!facts || isSent.current) return;
    isSent.current = true;
    const properties = makeUserProperties(facts);
    analyticsService.setUserProperties(properties);
    for (const [key, value] of Object.entries(properties)) setCustomValueForFeedback({ key, value });
  });
  const isKnown = facts !== undefined;
  useEffect(() => {
    if (isKnown) send();
  }, [isKnown]);
  return null;
}
