import {
  submitInsuranceProductChange,
  useFindAvailableInsuranceProducts,
  validateInsuranceProductChange,
} from '@/api-client';
import { useRead } from '@/api-client/scheme/useRead';
import type { InsuranceChangeValidation } from '@/api-client/services/hardware-subscriptions/types';
import { formatKroner } from '@/core/format/numbers';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { useCloseBelow } from '@/screens/shared/changing/useCloseBelow';
import { checkAmounts } from '@/screens/shared/ordering/checkAmounts';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { validationOptions } from '@/screens/shared/ordering/validationOptions';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { isAwaited } from '@/screens/shared/reading/queryState';
import { getHardwareAvailableInsuranceDisplayPriceTexts } from './insurancePriceTexts';

/** The insurance to order; nothing without a price, since the customer can't agree to an unknown one. */
function describeNewInsurance({ newInsurance }: InsuranceChangeValidation) {
  const price = newInsurance?.prices?.monthlyListPrice?.value;
  if (!newInsurance || price === undefined) return undefined;
  return { ...newInsurance.product, price, imageUrl: newInsurance.hardware?.imageUrl };
}

type NewInsurance = NonNullable<ReturnType<typeof describeNewInsurance>>;
type PriceTexts = ReturnType<typeof getHardwareAvailableInsuranceDisplayPriceTexts>;

function makeNewInsuranceSection(
  { productId, publicName, price, imageUrl }: NewInsurance,
  { isReduced, effectivePriceDisplayText, ordinaryPerMonthDisplayText }: PriceTexts,
): ScreenSection {
  const value = formatKroner(price);
  const card = makeProductIconCard(publicName ?? '', {
    key: String(productId),
    productIcon: 'ForsikringIcon',
    productIconUri: imageUrl,
    ...(isReduced
      ? { details: effectivePriceDisplayText, support: ordinaryPerMonthDisplayText }
      : { tagline: getString('generic_per_month__format', { value }) }),
  });
  return { title: getString('order_insurance_selected_product'), data: [card] };
}

/** Changes the insurance of a device, as the service has confirmed it. */
export function InsuranceOrderScreen({
  params: { imei, insuranceId },
}: Pick<ScreenProps<'InsuranceOrderScreen'>, 'params'>) {
  const change = { newInsuranceProductId: insuranceId };
  const validation = useRead({
    queryKey: ['insurance-change', imei, insuranceId],
    queryFn: () => validateInsuranceProductChange(imei, change),
    ...validationOptions,
  });
  const { isBusy, run } = useChange(`insurance of ${imei}`, ['hardware-subscriptions', 'handsets']);
  // After the order, these screens would show the old insurance, or offer to change it.
  const closeOutdated = useCloseBelow(
    'HandsetInsuranceDetailsScreen',
    'InsuranceChangeScreen',
    'InsuranceOrderDetailsScreen',
  );
  // Once it is ordered, it can't be validated again.
  const ordered =
    validation.data && (validation.isSuccess || isBusy) ? describeNewInsurance(validation.data) : undefined;
  // The validation names only the ordinary price, the offer its campaign too.
  const offers = useFindAvailableInsuranceProducts(imei);
  const isReady = ordered !== undefined && !isAwaited(offers);
  const offer = offers.data?.products?.find(({ productId }) => productId === insuranceId);
  // The device may have got this insurance since, or another one.
  const isMissing = offers.data !== undefined && !offer && !isBusy;
  // A campaign that can't be read again may be over; the ordinary price holds without it.
  const isCampaignUnread = offers.failureCount > 0 && !checkAmounts(offers).areCurrent;
  const prices = getHardwareAvailableInsuranceDisplayPriceTexts(isCampaignUnread ? undefined : offer);
  const { areCurrent } = checkAmounts(isCampaignUnread ? validation : [validation, offers]);
  const acceptance = useTerms(isReady ? [ordered, prices] : undefined);

  const confirm = ({ publicName, price }: NewInsurance) =>
    run({
      send: () => submitInsuranceProductChange(imei, change),
      followUp: closeOutdated,
      describeSuccess: () => ({
        title: getString('generic_order_completed'),
        description: getString('InsuranceOrderScreen:success_description'),
        nextScreen: 'InsuranceOverviewScreen',
        orderAnalytics: {
          order_category: 'agreement',
          order_type: 'change',
          order_id: String(insuranceId),
          new_product_name: publicName,
          monthly_price: String(price),
        },
      }),
      describeFailure: () => ({ disclaimer: getString('generic_please_try_again_later') }),
    });

  const makeSection = (): ScreenSection => {
    if (isMissing) return { data: makeMissingContent(offers, { spinnerSize: 'large' }) };
    if (isReady) return makeNewInsuranceSection(ordered, prices);
    if (validation.isFetching || ordered) return { data: makeLoadingSection('loading', 'large') };
    return { data: [makeReadErrorCard(validation.error, validation.refetch)] };
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([makeSection()])}
      listFooter={makeOrderFooter({
        terms: getTerms({ id: ordered?.productId, termsType: 'mobileServices' }),
        ...acceptance,
        label: getString('generic_confirm_purchase'),
        isBusy,
        isDisabled: !isReady || isMissing || !areCurrent,
        onConfirm: () => ordered && confirm(ordered),
      })}
    />
  );
}
