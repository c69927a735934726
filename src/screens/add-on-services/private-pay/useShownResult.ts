import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useObservable } from '@/core/useObservable';
import { valueHolder } from '@/core/ValueHolder';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';

interface Payment {
  msisdn: string;
  productOfferId: number;
}

/** Which screen was the last to show what became of a payment. */
const shownResult$ = valueHolder<(Payment & { routeKey: string }) | undefined>(undefined);

/**
 * The payment app's link leads to the first tab, and the order that notices the return may stand in another one. So
 * that one result stays open, the order and earlier results step aside, wherever they are. `isWaiting` tells whether
 * this screen is one of them.
 */
export function useStepAside({ msisdn, productOfferId }: Payment, isWaiting: () => boolean): void {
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

/** Makes this screen the one that shows what became of the payment. */
export function useShowResult({ msisdn, productOfferId }: Payment): void {
  const { key: routeKey } = useRoute();
  useEffect(() => {
    shownResult$.set({ msisdn, productOfferId, routeKey });
    return () => {
      if (shownResult$.get()?.routeKey === routeKey) shownResult$.set(undefined);
    };
  }, [msisdn, productOfferId, routeKey]);
}
