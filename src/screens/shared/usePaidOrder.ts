import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { captureException } from '@/core/captureException';
import type { StartedPayment } from '@/core/preferences/schema';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { runReportingErrors } from './sendNow';
import { useReturnToApp } from './useReturnToApp';
import { isPaid, readOrderStatus, useStartedPayment } from './useStartedPayment';

/**
 * A customer may have paid even if they return from the payment app without its link. So whenever the screen gets the
 * focus, this reads the purchase's last order, and opens the result if it is paid. Otherwise `refresh` refetches the
 * screen's own data. `isChecking` lasts until that is done.
 */
export function usePaidOrder(purchase: string, refresh?: () => Promise<unknown>) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const startedPayment = useStartedPayment();
  const [isChecking, setIsChecking] = useState(false);

  const showResult = (started: StartedPayment) => {
    startedPayment.markShown(started);
    navigation.navigate('VippsReceiverScreen', { ...started.result, orderId: started.orderId });
  };

  const check = useEffectEvent(async () => {
    const started = startedPayment.find(purchase);
    if (!started) return;
    setIsChecking(true);
    try {
      const status = await runReportingErrors(() => readOrderStatus(started.orderId));
      // Until the order is complete, its result opens by itself only once: otherwise nobody could go back to this screen.
      const isDue = started.isShown ? status === 'COMPLETE_SUCCESS' : isPaid(status);
      // The link may have come meanwhile.
      if (isDue && navigation.isFocused()) showResult(started);
      else await refresh?.();
    } catch (error) {
      captureException(error);
    }
    setIsChecking(false);
  });
  useEffect(() => {
    if (isFocused) void check();
  }, [isFocused]);
  useReturnToApp(() => {
    if (isFocused) void check();
  });
  return { isChecking, showResult };
}
