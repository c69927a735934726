import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { atLoginEnd } from '@/core/atLoginEnd';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

interface Payment {
  msisdn: string;
  productOfferId: number;
}

/**
 * The screen that shows the result of a payment. A second one may open: the payment app's link opens one on the first tab,
 * and the order screen, perhaps on another tab, when the customer returns. The later one is kept.
 */
const resultScreen$ = valueHolder<(Payment & { routeKey: string }) | undefined>(undefined);
atLoginEnd(() => resultScreen$.set(undefined));

/**
 * Closes this screen when another one shows the payment's result. `isWaiting` says whether this screen waits for the result
 * or shows it.
 */
export function useCloseWhenShownElsewhere(
  { msisdn, productOfferId }: Payment,
  isWaiting: () => boolean,
): void {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  const resultScreen = useObservable(resultScreen$);
  const isShownElsewhere = () => {
    const shown = resultScreen$.get();
    return shown?.msisdn === msisdn && shown.productOfferId === productOfferId && shown.routeKey !== key;
  };
  const leave = useEffectEvent(() => {
    const { routes } = navigation.getState();
    if (!isWaiting() || !isShownElsewhere() || routes.length === 1) return;
    navigation.dispatch((state) => {
      const others = state.routes.filter((route) => route.key !== key);
      return CommonActions.reset({ ...state, routes: others, index: others.length - 1 });
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new result may be one for this payment
  useEffect(() => leave(), [resultScreen]);
}

/** Registers this screen as the one that shows the payment's result. */
export function useRegisterShownResult({ msisdn, productOfferId }: Payment): void {
  const { key: routeKey } = useRoute();
  useEffect(() => {
    resultScreen$.set({ msisdn, productOfferId, routeKey });
    return () => {
      if (resultScreen$.get()?.routeKey === routeKey) resultScreen$.set(undefined);
    };
  }, [msisdn, productOfferId, routeKey]);
}
