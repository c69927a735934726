import { cancelAgreement, createAgreement, getAgreement } from '@/api-client';
import type { EmployeePaymentAgreement } from '@/api-client/services/employee-payment/types';
import { getString } from '@/core/texts/getString';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { failureOf, hasNoPayment, isMissing } from '@/screens/shared/reading/failureOf';
import { invalidatedByAddOnChange } from '@/screens/subscriptions/model/invalidatedByAddOnChange';
import type { AppPaymentKind, PaymentFacts, PaymentStatus, Purchase } from './paymentKinds';

const keyOf = ({ msisdn = '', productId = 0 }: Purchase | PaymentFacts) => ({
  msisdn,
  productOfferId: productId,
});

const describe = (payment: Purchase | PaymentFacts) => ({
  ...keyOf(payment),
  productName: payment.productName,
  price: String(payment.amount),
  isCorporate: payment.isCorporate,
});

function describeStatus({ status, ...agreement }: EmployeePaymentAgreement): PaymentStatus {
  // Until the customer has approved it.
  if (status === 'PENDING') return { state: 'open' };
  const { productOfferName: productName, vippsAgreementId: id } = agreement;
  if (status === 'ACTIVE')
    return {
      state: 'done',
      agreement: { id, name: productName },
      feedback: {
        status: 'success',
        title: getString('generic_payment_complete'),
        description: getString('VippsReceiverEmployeePaymentScreen:success_description__format', {
          productName,
        }),
      },
    };
  return {
    state: status === 'STOPPED' ? 'gone' : 'cancelled',
    feedback: {
      status: 'critical',
      title: getString('generic_something_went_wrong'),
      description: getString('VippsReceiverEmployeePaymentScreen:error_description__format', { productName }),
    },
  };
}

/** An employee's agreements on a monthly private payment. */
export const agreementPayments: AppPaymentKind = {
  category: 'Addon',
  invalidates: invalidatedByAddOnChange,
  isFoundWithoutId: true,
  isResultAwaited: true,
  nameChange: ({ msisdn }) => `services of ${msisdn}`,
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
  read: async (payment, _, signal) => describeStatus(await getAgreement(keyOf(payment), undefined, signal)),
  isMissing: (error) => isMissing(error) || hasNoPayment(error),
  cancel: (payment) => cancelAgreement(keyOf(payment)),
  showResult: (navigation, payment) =>
    navigation.navigate('VippsReceiverEmployeePaymentScreen', describe(payment)),
  showRefusal: (navigation, purchase, { error, description }) =>
    navigation.navigate('VippsReceiverEmployeePaymentScreen', {
      ...describe(purchase),
      error: { description, errorCode: failureOf(error).errorCode },
    }),
};
