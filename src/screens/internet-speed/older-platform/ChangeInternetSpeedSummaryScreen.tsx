import { trackFixedSpeedChange } from '@/access/analytics/events';
import { placeChangeOrder } from '@/api-client';
import type { FixedOrderResult, FixedOrderValidation } from '@/api-client/services/fixed-order/types';
import { getErrorDescription } from '@/core/errors';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getTerms } from '@/core/terms';
import { getString } from '@/core/texts/getString';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import type { ScreenProps } from '@/framework/navigation/types';
import { useMoveOn } from '@/framework/navigation/useMoveOn';
import { invalidatedByFixedChange } from '@/screens/internet-and-tv/model/invalidatedByFixedChange';
import { useChange } from '@/screens/shared/changing/useChange';
import { makeOrderFooter } from '@/screens/shared/ordering/makeOrderFooter';
import { useTerms } from '@/screens/shared/ordering/useTerms';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeSpeedChangeCard, makeUnknownPriceSection } from '../makeSpeedCards';
import { makeSpeedSummary } from './makeSpeedSummary';
import { arePricesKnown, getMonthlyTotal, getProductName, needsEquipment } from './speedOrder';
import { useSpeedValidation } from './useSpeedValidation';

function describeFailure(error: unknown): FeedbackScreenParams {
  const { errorCode } = failureOf(error);
  const title = getString('generic_error_message');
  const description = getErrorDescription(error);
  return {
    title,
    // A refusal without a reason would repeat the title.
    description: description === title ? undefined : description,
    disclaimer: errorCode ? getString('generic_error_code__format', { errorCode }) : undefined,
    status: 'critical',
    nextScreen: 'popToTop',
  };
}

const describeSuccess = (validation: FixedOrderValidation): FeedbackScreenParams =>
  needsEquipment(validation)
    ? {
        title: getString('generic_order_success'),
        description: getString('ChangeInternetSpeedSummaryScreen:change_speed_equipment_success'),
      }
    : {
        title: getString('ChangeInternetSpeedSummaryScreen:change_speed_confirmed'),
        description: getString('ChangeInternetSpeedSummaryScreen:change_speed_success'),
      };

/** The service takes no order from a customer whom it can't reach. */
const makeContactDetailsCard = (openSettings: () => void) =>
  makeFeedbackCard(
    getString('update_contact_information'),
    getString('contact_info_reminder_body'),
    'warning',
    { primaryAction: { label: getString('generic_update_now'), action: openSettings } },
  );

/** The summary of a speed change, and the button that orders it. */
export function ChangeInternetSpeedSummaryScreen({
  params,
  navigation,
}: ScreenProps<'ChangeInternetSpeedSummaryScreen'>) {
  const analyticsService = useAnalyticsService();
  const { isBusy, run } = useChange(`line ${params.subscriptionId}`, invalidatedByFixedChange, {
    closesItself: true,
  });
  const {
    order,
    subscription,
    customer,
    validation,
    answer,
    prices,
    refusal,
    readError,
    lacksContactDetails,
    contact,
    refetch,
  } = useSpeedValidation(params, isBusy);
  // The order contains the contact details, so new ones need a new acceptance.
  const acceptance = useTerms(validation && [order, validation]);

  const validationErrors = validation?.validationErrors?.join('\n');
  const isRefused = !!refusal || !!validationErrors;
  const isPriceKnown = !!validation && arePricesKnown(validation);
  useMoveOn(isRefused, () =>
    navigation.replace('FeedbackScreen', describeFailure(validationErrors || refusal)),
  );

  const track = ({ orderId }: FixedOrderResult, confirmed: FixedOrderValidation) => {
    if (!subscription?.type || !orderId) return;
    trackFixedSpeedChange({
      analyticsService,
      orderId,
      product: {
        category: subscription.type,
        name: getProductName(confirmed),
        price: getMonthlyTotal(confirmed) ?? 0,
        oldProductName: subscription.subscriptionName,
      },
    });
  };
  const confirm = () => {
    if (!order || !validation) return;
    run({
      send: async () => {
        const result = await placeChangeOrder(params.subscriptionId, order);
        if (!result.orderSuccessful) throw new Error(result.errorMessage);
        return result;
      },
      describeSuccess: (result) => {
        track(result, validation);
        return {
          ...describeSuccess(validation),
          orderAnalytics: {
            order_category: 'fixed_subscription',
            order_type: 'change',
            order_id: String(params.offerId),
            new_product_name: params.product.type,
          },
        };
      },
      describeFailure,
    });
  };

  const makeContent = (): ScreenSection[] => {
    if (validation && !isRefused && subscription && customer)
      return [
        ...makeSpeedSummary(validation, subscription, customer),
        isPriceKnown
          ? { key: 'price_problem', data: [prices.problem] }
          : makeUnknownPriceSection(answer, refetch),
      ];
    if (lacksContactDetails) {
      const openSettings = () => navigation.navigate('ContactInfoSettingsScreen');
      return [{ data: makeMissingContent(contact, { none: () => makeContactDetailsCard(openSettings) }) }];
    }
    if (readError) return [{ data: [makeReadErrorCard(readError, refetch)] }];
    const card = makeSpeedChangeCard({ customer, address: subscription?.address?.addressLine1 });
    return [{ key: 'change', data: [card] }, { data: makeLoadingSection('loading') }];
  };
  return (
    <Screen
      layout="default"
      content={makeScreenContent(makeContent())}
      listFooter={
        validation && !isRefused
          ? makeOrderFooter({
              terms: getTerms(),
              ...acceptance,
              label: getString('ChangeInternetSpeedSummaryScreen:change_speed_confirm'),
              isBusy,
              isDisabled: !isPriceKnown || !prices.areCurrent,
              onConfirm: confirm,
            })
          : undefined
      }
    />
  );
}
