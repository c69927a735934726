import { useEffect } from 'react';
import { initializeCustomerFeedback, setDevMode } from '@/access/surveys';
import { usePreference } from '@/core/preferences/usePreference';

export function useSurveys(): void {
  const [devMode] = usePreference('_devMode');
  // After every render, since a logout resets the survey service.
  useEffect(() => {
    initializeCustomerFeedback();
    setDevMode(devMode ? 'on' : 'off');
  });
}
