import type { OrderStatusResponse } from '@/api-client/services/payment-vipps/types';
import { formatKronerAndOre } from '@/core/format/numbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString, getTextLanguageForAPI } from '@/core/texts/getString';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import type { PaymentFacts, PaymentStatus } from './paymentKinds';

/** The setting holds "code: text" entries, separated by two commas. */
function getTextOfErrorCode(errorCode: string | number | undefined): string | undefined {
  const texts = remoteText(
    getTextLanguageForAPI() === 'EN' ? 'vippsErrorMessages_en' : 'vippsErrorMessages_nb',
  );
  const entries = texts.split(',,').map((entry) => entry.split(':').map((part) => part.trim()));
  return entries.find(([code]) => code === String(errorCode))?.[1];
}

export const getPaymentTitle = (kind: PaymentFacts['kind']) =>
  getString(kind === 'add-on' ? 'private_pay_data_title' : 'prepaid_top_up_title');

/** What has become of an order, and what the customer is told of that. */
export function describeOrderStatus(
  { orderStatus, errorCode, errorMessage }: OrderStatusResponse,
  { kind, amount }: Pick<PaymentFacts, 'kind' | 'amount'>,
): PaymentStatus {
  const tell = (state: PaymentStatus['state'], feedback: FeedbackScreenParams): PaymentStatus => ({
    state,
    feedback: { ...feedback, screenTitle: getPaymentTitle(kind), nextScreen: 'popToTop' },
  });

  if (errorCode || errorMessage) {
    // After a refused card, another one may still pay the order.
    const state = orderStatus ? describeOrderStatus({ orderStatus }, { kind, amount }).state : 'failed';
    return tell(state, {
      title: errorMessage || getString('generic_error'),
      description: getTextOfErrorCode(errorCode) || getString('generic_error_message'),
      status: 'critical',
    });
  }
  switch (orderStatus) {
    case undefined:
    case 'MONEY_RESERVED':
      return { state: 'paid' };
    case 'COMPLETE_SUCCESS':
      return tell('done', {
        title: getString('generic_payment_complete'),
        // Tells two payments in a row apart.
        description: amount ? formatKronerAndOre(amount) : undefined,
        status: 'success',
        ...(kind === 'top-up' && {
          orderAnalytics: { order_category: 'prepaid', order_type: 'new', one_time_price: String(amount) },
        }),
      });
    case 'COMPLETE_CANCELLED':
      return tell('cancelled', {
        title: getString('generic_payment_canceled'),
        description: getString('vipps_payment_error_description_202'),
        status: 'warning',
      });
    case 'COMPLETE_FAILED':
      return tell('failed', {
        title: getString('generic_error'),
        description: getString(
          kind === 'add-on'
            ? 'vipps_payment_error_complete_failed_data'
            : 'vipps_payment_error_complete_failed_prepaid',
        ),
        status: 'critical',
      });
    case 'CANCELLED':
      return tell('cancelled', {
        title: getString('generic_error'),
        description: getString('vipps_generic_payment_error'),
        status: 'critical',
      });
    default:
      return tell(orderStatus === 'NOT_FOUND' ? 'unknown' : 'open', {
        title: getString('vipps_timeout_header'),
        status: 'warning',
      });
  }
}
