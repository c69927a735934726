import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAAL3 } from '@/access/useAAL3';
import { usePreference } from '@/core/preferences/usePreference';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

/**
 * Opens a login with BankID before `send` where that is required. After the login `send` runs by itself, once. If the
 * customer closes the login, they have to press again.
 */
export function useStepUpBefore(isRequired: boolean, send: () => void) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) => navigation.navigate('Intro', params));
  const [isWaiting, setIsWaiting] = useState(false);
  const needsStepUp = isRequired && !hasAAL3;

  const confirm = () => {
    if (!needsStepUp) {
      send();
      return;
    }
    setIsWaiting(true);
    requestAAL3();
  };
  const returnToScreen = useEffectEvent(() => {
    if (!isWaiting) return;
    setIsWaiting(false);
    if (hasAAL3) send();
  });
  useEffect(() => {
    if (isFocused) returnToScreen();
  }, [isFocused]);
  return { needsStepUp, confirm };
}
