import { useState } from 'react';
import { reserveNumbersUsingGET, useGetMobileSubscription } from '@/api-client';
import type { SubscriptionProduct } from '@/api-client/services/mobile-subscription/types';
import { ReserveNumbersUsingGETAccessType } from '@/api-client/value-sets';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { RouteParams, ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { useTitle } from '@/framework/navigation/useTitle';
import { useSend } from '@/screens/shared/changing/useSend';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { findSegmentFamily, getShortName, makeSegmentDetails } from './makeSegmentDetails';
import { useAddPlanToCart } from './useAddPlanToCart';
import { useAvailablePlans } from './useAvailablePlans';

/** The segment's plans for a subscription or, without a number, for a new one. */
function useSegmentDetailsDataSource({
  customerSegmentId,
  msisdn,
  pendingOrder,
}: RouteParams<'SegmentDetailsScreen'>) {
  const isChange = msisdn !== undefined;
  const current = useGetMobileSubscription(getPrefixForMsisdn(msisdn ?? ''), undefined, {
    query: { enabled: isChange && pendingOrder === true },
  });
  const answer = useAvailablePlans(msisdn);
  const family = findSegmentFamily(answer.data, customerSegmentId, isChange);
  return { family, answer, current: current.data, isChange };
}

/** Plans that are sold by customer segment, such as mobile broadband. */
export function SegmentDetailsScreen({ params, navigation }: ScreenProps<'SegmentDetailsScreen'>) {
  const { customerSegmentId, msisdn, pendingOrder } = params;
  const item = params.item ?? (msisdn && pendingOrder ? { msisdn, type: 'change' as const } : undefined);
  const { family, answer, current, isChange } = useSegmentDetailsDataSource(params);
  const addPlan = useAddPlanToCart();
  const { isBusy, run } = useSend('number for a new plan', []);
  const [planWithNumber, setPlanWithNumber] = useState<Parameters<typeof addPlan>[0]>();

  useMoveOn(planWithNumber !== undefined, () => {
    if (!planWithNumber) return;
    setPlanWithNumber(undefined);
    addPlan(planWithNumber);
  });

  useTitle(lookupText(family?.customerSegment?.texts, 'AGE_SEGMENT_NAME'));

  const order = ({ subscriptionProductId, name }: SubscriptionProduct) => {
    if (!navigation.isFocused()) return;
    const plan = { productId: subscriptionProductId, productName: getShortName(name) };
    if (item) {
      addPlan({ ...plan, item });
      return;
    }
    const { subscriptionType } = family ?? {};
    run({
      send: () => reserveNumber(subscriptionProductId, subscriptionType),
      onSuccess: (msisdn) => setPlanWithNumber({ ...plan, msisdn, subscriptionType, customerSegmentId }),
    });
  };

  const makeSections = (): ScreenSection[] => {
    if (family && !isBusy) return makeSegmentDetails({ family, answer, current, isChange, onOrder: order });
    return [{ data: makeMissingContent(answer, { isBusy }) }];
  };
  return (
    <Screen layout="default" refreshHandlers={[answer.refetch]} content={makeScreenContent(makeSections())} />
  );
}

/** Reserves a number for a data-only subscription, where the customer doesn't choose one. */
async function reserveNumber(productId: number, subscriptionType: string | undefined): Promise<string> {
  const accessType = Object.values(ReserveNumbersUsingGETAccessType).find(
    (type) => type === subscriptionType,
  );
  const { numbers } = await reserveNumbersUsingGET({
    amount: '1',
    productId: String(productId),
    ...(accessType && { accessType }),
  });
  const number = numbers?.[0]?.startMsisdn;
  if (!number) throw new Error(getString('generic_error_message'));
  return number;
}
