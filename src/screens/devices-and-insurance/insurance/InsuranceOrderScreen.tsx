import { useQuery } from '@tanstack/react-query';
import { submitInsuranceProductChange, validateInsuranceProductChange } from '@/api-client';
import type { InsuranceChangeValidation } from '@/api-client/services/hardware-subscriptions/types';
import { formatKroner } from '@/core/format/numbers';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import { makeOrderFooter } from '@/screens/shared/makeOrderFooter';
import { useChange } from '@/screens/shared/useChange';
import { useTerms } from '@/screens/shared/useTerms';
import { validationOptions } from '@/screens/shared/validationOptions';

/** The insurance to order; nothing without a price, since the customer can't agree to an unknown one. */
function describeNewInsurance({ newInsurance }: InsuranceChangeValidation) {
  const { product, prices, hardware } = newInsurance;
  const price = prices?.monthlyListPrice?.value;
  return price === undefined ? undefined : { ...product, price, imageUrl: hardware?.imageUrl };
}

function makeNewInsuranceSection({
  productId,
  publicName,
  price,
  imageUrl,
}: NonNullable<ReturnType<typeof describeNewInsurance>>): ScreenSection {
  const value = formatKroner(price);
  const card = makeProductIconCard(publicName ?? '', {
    key: String(productId),
    tagline: getString('generic_per_month__format', { value }),
    productIcon: 'ForsikringIcon',
    productIconUri: imageUrl,
  });
  return { title: getString('order_insurance_selected_product'), data: [card] };
}

/** Changes the insurance of a device, as the service has confirmed it. */
export function InsuranceOrderScreen({
  params: { imei, insuranceId },
}: Pick<ScreenProps<'InsuranceOrderScreen'>, 'params'>) {
  const openLink = useLinkOpener();
  const change = { newInsuranceProductId: insuranceId };
  const validation = useQuery({
    queryKey: ['insurance-change', imei, insuranceId],
    queryFn: () => validateInsuranceProductChange(imei, change),
    ...validationOptions,
  });
  const { isBusy, run } = useChange(`insurance of ${imei}`, ['hardware-subscriptions', 'handsets']);
  const ordered = validation.data && describeNewInsurance(validation.data);
  const terms = useTerms(ordered);

  const confirm = ({ publicName, price }: NonNullable<typeof ordered>) =>
    run({
      send: () => submitInsuranceProductChange(imei, change),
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
    if (ordered) return makeNewInsuranceSection(ordered);
    const error = validation.error ?? getString('generic_error_message');
    return {
      data: makeMissingContent({ error: !validation.isFetching && error, refetch: validation.refetch }),
    };
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent([makeSection()])}
      listFooter={makeOrderFooter({
        terms: getTerms({ id: ordered?.productId, termsType: 'mobileServices' }),
        ...terms,
        openLink,
        label: getString('generic_confirm_purchase'),
        isBusy,
        isDisabled: !ordered,
        onConfirm: () => ordered && confirm(ordered),
      })}
    />
  );
}
