import { cancelAgreement, createAgreement, getAgreement } from '@/api-client';
import type { EmployeePaymentAgreement } from '@/api-client/services/employee-payment/types';
import type { StartedPayment } from '@/core/preferences/schema';
import { getString } from '@/core/texts/getString';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { addOnServices } from '@/screens/add-on-services/model/addOnServices';
import { failureOf, isMissing } from '@/screens/shared/failureOf';
import type { AppPaymentKind, PaymentStatus, Purchase } from './paymentKinds';

const keyOf = ({ msisdn = '', productId = 0 }: Purchase | StartedPayment) => ({
  msisdn,
  productOfferId: productId,
});

const describe = (payment: Purchase | StartedPayment) => ({
  ...keyOf(payment),
  productName: payment.productName,
  price: String(payment.amount),
  isCorporate: payment.isCorporate,
});

export function describeAgreement(agreement: EmployeePaymentAgreement): PaymentStatus {
  const { status, productOfferName: productName } = agreement;
  if (status === 'PENDING') return { state: 'open' };
  const isPaid = status === 'ACTIVE';
  return {
    state: isPaid ? 'done' : 'cancelled',
    feedback: {
      status: isPaid ? 'success' : 'critical',
      title: getString(isPaid ? 'generic_payment_complete' : 'generic_something_went_wrong'),
      description: getString(
        `VippsReceiverEmployeePaymentScreen:${isPaid ? 'success' : 'error'}_description__format`,
        { productName },
      ),
    },
  };
}

/** An employee's agreements on a monthly private payment. */
export const agreementPayments: AppPaymentKind = {
  outdated: addOnServices,
  create: async (purchase) => {
    const { vippsUrl } = await createAgreement({
      ...keyOf(purchase),
      detailsUrl: `${deepLinkPrefix}subscription-summary/${purchase.msisdn}`,
      redirectUrl:
        `${deepLinkPrefix}vipps-receiver-employee-payment` +
        encodeQuery({ ...keyOf(purchase), corporate: purchase.isCorporate, price: purchase.amount }),
      isVippsApp: true,
    });
    return { address: vippsUrl };
  },
  read: async (payment) => {
    const agreement = await getAgreement(keyOf(payment)).catch((error: unknown) => {
      if (isMissing(error)) return undefined;
      throw error;
    });
    // The customer has ended it, or another payment takes its place.
    return agreement && agreement.status !== 'STOPPED' ? describeAgreement(agreement) : undefined;
  },
  cancel: (payment) => cancelAgreement(keyOf(payment)),
  showResult: (navigation, payment) =>
    navigation.navigate('VippsReceiverEmployeePaymentScreen', describe(payment)),
  showRefusal: (navigation, purchase, { error, description }) =>
    navigation.navigate('VippsReceiverEmployeePaymentScreen', {
      ...describe(purchase),
      error: { description, errorCode: failureOf(error).errorCode },
    }),
};
