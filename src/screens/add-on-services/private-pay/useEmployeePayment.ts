import { useRef } from 'react';
import { cancelAgreement, createAgreement, getAgreement } from '@/api-client';
import { captureException } from '@/core/captureException';
import { deepLinkPrefix, encodeQuery } from '@/framework/navigation/urls';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import { failureOf, isMissing } from '@/screens/shared/failureOf';
import { ask, NOTHING_SENT } from '@/screens/shared/sendNow';
import { useOpenPaymentApp } from '@/screens/shared/useOpenPaymentApp';
import { useReturnToApp } from '@/screens/shared/useReturnToApp';
import { useSend } from '@/screens/shared/useSend';
import { useCloseWhenShownElsewhere } from './useShownResult';

interface EmployeePayment {
  msisdn: string;
  productOfferId: number;
  productName?: string;
  /** In kroner a month. */
  price: number;
  isCorporate: boolean;
}

const makeReturnLink = ({ msisdn, productOfferId, price, isCorporate }: EmployeePayment) =>
  `${deepLinkPrefix}vipps-receiver-employee-payment` +
  encodeQuery({ msisdn, productOfferId, corporate: isCorporate, price });

/** Nothing where there has never been an agreement. */
const readStatus = ({ msisdn, productOfferId }: EmployeePayment) =>
  getAgreement({ msisdn, productOfferId }).then(
    ({ status }) => status,
    (error: unknown) => {
      if (isMissing(error)) return undefined;
      throw error;
    },
  );

/** Creates an employee's agreement on a monthly private payment, and opens it in the payment app. */
export function useEmployeePayment(payment: EmployeePayment) {
  const navigation = useAppNavigation();
  const openPaymentApp = useOpenPaymentApp();
  const { isBusy, run } = useSend(`services of ${payment.msisdn}`, ['employee-payment']);
  const isPaymentOpen = useRef(false);
  const { msisdn, productOfferId, price, ...product } = payment;
  const result = { ...product, msisdn, productOfferId, price: String(price) };

  /** Replaces the order screen, so that what is paid can't be ordered again. */
  const showResult = () => {
    isPaymentOpen.current = false;
    navigation.replace('VippsReceiverEmployeePaymentScreen', result);
  };
  useReturnToApp(() => {
    if (isPaymentOpen.current) showResult();
  });
  useCloseWhenShownElsewhere(payment, () => isPaymentOpen.current);

  const pay = () =>
    run({
      send: async () => {
        // The customer may have paid without the app noticing, for example before a page reload.
        const status = await readStatus(payment);
        if (status === 'ACTIVE') {
          showResult();
          return NOTHING_SENT;
        }
        // The customer could approve both.
        if (status === 'PENDING') await ask(cancelAgreement({ msisdn, productOfferId }));
        isPaymentOpen.current = false;
        return ask(
          createAgreement({
            msisdn,
            productOfferId,
            detailsUrl: `${deepLinkPrefix}subscription-summary/${msisdn}`,
            redirectUrl: makeReturnLink(payment),
            isVippsApp: true,
          }),
        );
      },
      onSuccess: async ({ vippsUrl }) => {
        if (await openPaymentApp(vippsUrl)) isPaymentOpen.current = true;
        else cancelAgreement({ msisdn, productOfferId }).catch(captureException);
      },
      onFailure: ({ error, description }) => {
        // It is unknown whether the earlier payment went through: the result screen reads it again.
        if (isPaymentOpen.current) {
          showResult();
          return;
        }
        const { errorCode } = failureOf(error);
        navigation.navigate('VippsReceiverEmployeePaymentScreen', {
          ...result,
          error: { description, errorCode },
        });
      },
    });
  return { isBusy, pay };
}
