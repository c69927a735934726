import type { OrderStatusResponse } from '@/api-client/services/payment-vipps/types';
import { formatKronerAndOre } from '@/core/format/numbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString, getTextLanguageForAPI } from '@/core/texts/getString';
import type { FeedbackScreenParams } from '@/framework/navigation/feedbackParams';
import { type OrderKind, orderTypes } from './orderTypes';
import type { PaymentStatus } from './paymentKinds';

/** The setting holds "code: text" entries, separated by two commas. */
function getTextOfErrorCode(errorCode: string | number | undefined): string | undefined {
  const texts = remoteText(
    getTextLanguageForAPI() === 'EN' ? 'vippsErrorMessages_en' : 'vippsErrorMessages_nb',
  );
  const entries = texts.split(',,').map((entry) => entry.split(':').map((part) => part.trim()));
  return entries.find(([code]) => code === String(errorCode))?.[1];
}

/** What has become of an order, and what the customer is told of that. */
export function describeOrderStatus(
  { orderStatus, errorCode, errorMessage }: OrderStatusResponse,
  { kind, amount }: { kind: OrderKind; amount: number },
): PaymentStatus {
  const { title: screenTitle, undelivered, orderCategory } = orderTypes[kind];
  const tell = (state: PaymentStatus['state'], feedback: FeedbackScreenParams): PaymentStatus => ({
    state,
    feedback: { ...feedback, screenTitle: getString(screenTitle), nextScreen: 'popToTop' },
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
      return { state: 'pending' };
    case 'COMPLETE_SUCCESS':
      return tell('done', {
        title: getString('generic_payment_complete'),
        // After two payments in a row, it tells which one this is.
        description: amount ? formatKronerAndOre(amount) : undefined,
        status: 'success',
        ...(orderCategory && {
          orderAnalytics: {
            order_category: orderCategory,
            order_type: 'new',
            one_time_price: String(amount),
          },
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
        description: getString(undelivered),
        status: 'critical',
      });
    case 'CANCELLED':
      return tell('cancelled', {
        title: getString('generic_error'),
        description: getString('vipps_generic_payment_error'),
        status: 'critical',
      });
    default:
      return tell(orderStatus === 'NOT_FOUND' ? 'gone' : 'open', {
        title: getString('vipps_timeout_header'),
        status: 'warning',
      });
  }
}
