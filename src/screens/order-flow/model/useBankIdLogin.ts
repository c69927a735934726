import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAAL3 } from '@/access/useAAL3';
import { usePreference } from '@/core/preferences/usePreference';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

/**
 * Whether the customer is logged in with BankID, and a function that opens that login. After it `send` runs by itself,
 * once. If the customer closes the login, they have to press again.
 */
export function useBankIdLogin(send: () => void): [hasBankId: boolean, logIn: () => void] {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) => navigation.navigate('Intro', params));
  const [isWaiting, setIsWaiting] = useState(false);

  const returnToScreen = useEffectEvent(() => {
    if (!isWaiting) return;
    setIsWaiting(false);
    if (hasAAL3) send();
  });
  useEffect(() => {
    if (isFocused) returnToScreen();
  }, [isFocused]);
  const logIn = () => {
    setIsWaiting(true);
    requestAAL3();
  };
  return [hasAAL3, logIn];
}
