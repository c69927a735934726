import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { captureException } from '@/core/captureException';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { useReturnToApp } from './useReturnToApp';
import { isPaid, readOrderStatus, type StartedPayment, useStartedPayment } from './useStartedPayment';

/**
 * Who comes back from the payment app without its link may have paid all the same. Asks for the purchase's last order
 * whenever the screen comes into view, and shows what becomes of it once it is paid. `refresh` reads what the screen
 * tells anew; until that is done, `isAsking`.
 */
export function usePaidOrder(purchase: string, refresh?: () => Promise<unknown>) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const startedPayment = useStartedPayment();
  const [isAsking, setIsAsking] = useState(false);

  const showResult = (started: StartedPayment) => {
    startedPayment.noteShown(started);
    navigation.navigate('VippsReceiverScreen', { ...started.result, orderId: started.orderId });
  };

  const ask = useEffectEvent(async () => {
    const started = startedPayment.find(purchase);
    if (!started) return;
    setIsAsking(true);
    try {
      // Shown once, it must not keep the customer from going back.
      const status = started.isShown ? undefined : await readOrderStatus(started.orderId);
      // The link may have come meanwhile.
      if (isPaid(status) && navigation.isFocused()) showResult(started);
      else await refresh?.();
    } catch (error) {
      captureException(error);
    }
    setIsAsking(false);
  });
  useEffect(() => {
    if (isFocused) void ask();
  }, [isFocused]);
  useReturnToApp(() => {
    if (isFocused) void ask();
  });
  return { isAsking, showResult };
}
