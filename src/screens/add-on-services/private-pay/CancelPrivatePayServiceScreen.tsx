import { useState } from 'react';
import { cancelAgreement, getGetAgreementQueryKey, useGetAgreement, useGetAllProducts } from '@/api-client';
import { updateBriefly } from '@/core/cache/updateOptimistically';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, ItemOf, ScreenSection } from '@/framework/content/types';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import type { ScreenProps } from '@/framework/navigation/types';
import { namePurchase } from '@/screens/payments/model/paymentKinds';
import { useStartedPayments } from '@/screens/payments/model/useStartedPayments';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { useSend } from '@/screens/shared/changing/useSend';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { failureOf, isNotFound } from '@/screens/shared/reading/failureOf';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { invalidatedByAddOnChange } from '@/screens/subscriptions/model/invalidatedByAddOnChange';
import { findAddOn } from '../model/findAddOn';
import { describeErrorCode, makeOutcome } from './makeOutcome';

const makeFooterButton = (
  type: 'primary' | 'tertiary',
  label: string,
  onPress: () => void,
  disabled = false,
): ItemOf<'button'> => makeButton(`${type}Button`, { type, label, disabled, onPress });

interface Step {
  sections: ScreenSection[];
  buttons: ContentItem[];
}

/** Cancels an add-on that an employee pays for privately. */
export function CancelPrivatePayServiceScreen({
  params: { msisdn, productId, productName: givenName },
  navigation,
}: ScreenProps<'CancelPrivatePayServiceScreen'>) {
  const key = { msisdn, productOfferId: productId };
  const products = useGetAllProducts(getPrefixForMsisdn(msisdn));
  const { owned, product } = (products.data && findAddOn(products.data, { productId })) ?? {};
  const agreement = useGetAgreement(key, { query: { staleTime: 0 } });
  // An earlier answer doesn't tell whether it has been cancelled since.
  const isAgreementAwaited = agreement.isFetching && !agreement.isFetchedAfterMount;
  const { status, productOfferName } = agreement.data ?? {};
  const productName = givenName ?? product?.productName ?? productOfferName ?? getString('generic_product');
  const { isBusy, run } = useSend(`services of ${msisdn}`, invalidatedByAddOnChange);
  const [outcome, setOutcome] = useState<'done' | Refusal>();
  const { record } = useStartedPayments();
  const close = () => navigation.goBack();

  const cancel = () =>
    run({
      send: () => cancelAgreement(key),
      followUp: (queryClient) => {
        // Stops waiting for the result of its payment.
        record(namePurchase({ kind: 'agreement', msisdn, productId }), 'given up');
        updateBriefly(queryClient, getGetAgreementQueryKey(key), (known) =>
          known.status === 'STOPPED' ? known : { ...known, status: 'STOPPED' },
        );
      },
      onSuccess: () => setOutcome('done'),
      onFailure: setOutcome,
      subject: productName,
    });

  const makeStep = (): Step => {
    const isCancelled = !isBusy && !isAgreementAwaited && status === 'STOPPED';
    if (outcome === 'done' || (!outcome && isCancelled)) {
      return {
        sections: makeOutcome({
          status: 'success',
          title: getString('CancelPrivatePayServiceScreen:cancel_service_success__format', { productName }),
          subtitle: getString('CancelPrivatePayServiceScreen:cancel_service_success_description__format', {
            productName,
          }),
          disclaimer: getString('CancelPrivatePayServiceScreen:cancel_service_success_disclaimer'),
        }),
        buttons: [makeFooterButton('primary', getString('generic_done'), () => navigation.popToTop())],
      };
    }
    const ok = makeFooterButton('primary', getString('generic_ok'), close);
    if (outcome) {
      return {
        sections: makeOutcome({
          status: 'critical',
          title:
            outcome.reason === 'refused'
              ? getString('CancelPrivatePayServiceScreen:cancel_service_error__format', { productName })
              : outcome.title,
          subtitle: outcome.description,
          disclaimer: describeErrorCode(failureOf(outcome.error).errorCode),
        }),
        buttons: [ok],
      };
    }
    const isLoading = isAgreementAwaited && !isBusy;
    // An agreement may outlast its package.
    const isFound = owned || status === 'ACTIVE';
    const isReady = isFound && products.data;
    if (isLoading || (!isReady && !checkNone(products).say))
      return { sections: [{ data: makeMissingContent(products, { isBusy: isLoading }) }], buttons: [ok] };
    if (!isFound && !agreement.data && !isNotFound(agreement.error))
      return { sections: [{ data: makeMissingContent(agreement) }], buttons: [ok] };
    if (!isFound) {
      return {
        sections: makeOutcome({
          status: 'warning',
          title: getString('generic_cancel'),
          subtitle: getString('CancelPrivatePayServiceScreen:target_product_not_found_error'),
        }),
        buttons: [ok],
      };
    }
    return {
      sections: makeOutcome({
        status: 'warning',
        title: getString('CancelPrivatePayServiceScreen:cancel_service_description__format', { productName }),
        subtitle: lookupText(product?.texts, 'REMOVE_PRODUCT_DESCRIPTION') ?? '',
        isBusy,
      }),
      buttons: [
        makeFooterButton(
          'primary',
          getString('CancelPrivatePayServiceScreen:cancel_service_label'),
          cancel,
          isBusy,
        ),
        makeFooterButton(
          'tertiary',
          getString('CancelPrivatePayServiceScreen:keep_current_label'),
          close,
          isBusy,
        ),
      ],
    };
  };
  const { sections, buttons } = makeStep();
  return (
    <LayoutScreen
      layout="largeMargin"
      content={makeScreenContent(sections)}
      stickyFooter={makeGroup('footerButtons', buttons)}
    />
  );
}
