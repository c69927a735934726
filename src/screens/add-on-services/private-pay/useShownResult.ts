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

/** The latest screen that shows the result of a payment. */
const shownResult$ = valueHolder<(Payment & { routeKey: string }) | undefined>(undefined);
atLoginEnd(() => shownResult$.set(undefined));

/**
 * Closes this screen when another one shows the payment's result, so that only one result stays open. There can be two:
 * the payment app's link opens one on the first tab, and the order screen, perhaps on another tab, opens one when the
 * customer returns. `isWaiting` says whether this screen waits for the result or shows it.
 */
export function useCloseWhenShownElsewhere(
  { msisdn, productOfferId }: Payment,
  isWaiting: () => boolean,
): void {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  const shown = useObservable(shownResult$);
  const isShownElsewhere = () => {
    const latest = shownResult$.get();
    return latest?.msisdn === msisdn && latest.productOfferId === productOfferId && latest.routeKey !== key;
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
  useEffect(() => leave(), [shown]);
}

/** Registers this screen as the one that shows the payment's result. */
export function useRegisterShownResult({ msisdn, productOfferId }: Payment): void {
  const { key: routeKey } = useRoute();
  useEffect(() => {
    shownResult$.set({ msisdn, productOfferId, routeKey });
    return () => {
      if (shownResult$.get()?.routeKey === routeKey) shownResult$.set(undefined);
    };
  }, [msisdn, productOfferId, routeKey]);
}
