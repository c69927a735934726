import { useState } from 'react';
import { cancelAgreement, useGetAllProducts } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { lookupText } from '@/core/prices';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import type { ContentItem, ItemOf, ScreenSection } from '@/framework/content/types';
import { LayoutScreen } from '@/framework/layouts/LayoutScreen';
import type { ScreenProps } from '@/framework/navigation/types';
import { failureOf } from '@/screens/shared/failureOf';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import type { Refusal } from '@/screens/shared/sendNow';
import { useSend } from '@/screens/shared/useSend';
import { addOnServices } from '../model/addOnServices';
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
  const products = useGetAllProducts(getPrefixForMsisdn(msisdn));
  const product = products.data?.inventory
    ?.flatMap((family) => family.products ?? [])
    .find((owned) => owned.productId === productId);
  const productName = givenName ?? product?.productName ?? getString('generic_product');
  const { isBusy, run } = useSend(`services of ${msisdn}`, addOnServices);
  const [outcome, setOutcome] = useState<'done' | Refusal>();
  const close = () => navigation.goBack();

  const cancel = () =>
    run({
      send: () => cancelAgreement({ msisdn, productOfferId: productId }),
      onSuccess: () => setOutcome('done'),
      onFailure: setOutcome,
    });

  const makeStep = (): Step => {
    if (outcome === 'done') {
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
          title: getString('CancelPrivatePayServiceScreen:cancel_service_error__format', { productName }),
          subtitle: outcome.description,
          disclaimer: describeErrorCode(failureOf(outcome.error).errorCode),
        }),
        buttons: [ok],
      };
    }
    if (!products.data) return { sections: [{ data: makeMissingContent(products) }], buttons: [ok] };
    if (!product) {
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
        subtitle: lookupText(product.texts, 'REMOVE_PRODUCT_DESCRIPTION') ?? '',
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
