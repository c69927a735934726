import { useEffect } from 'react';
import { initializeCustomerFeedback, setDevMode } from '@/access/surveys';
import { usePreference } from '@/core/preferences/usePreference';

export function useSurveys(): void {
  const [devMode] = usePreference('_devMode');
  // After each drawing, as a logout makes the survey service forget.
  useEffect(() => {
    initializeCustomerFeedback();
    setDevMode(devMode ? 'on' : 'off');
  });
}
