import { act, renderHook, screen, waitFor, within } from '@testing-library/react';
import { getGetAllProductsQueryKey } from '@/api-client';
import { isEqual } from '@/core/preferences/isEqual';
import { appStateService } from '@/platform/appState';
import { simulatedAppState } from '@/platform/simulated-phone/simulatedAppState';
import { usePayInPaymentApp } from '@/screens/payments/model/usePayInPaymentApp';
import { acceptTerms, isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import {
  type Answers,
  type ArrivingRequest,
  neverAnswer,
  refuse,
} from '@/screens/shared/testing/serveAnswers';
import { ServiceDetailScreen } from '../details/ServiceDetailScreen';
import { OrderServiceScreen } from '../ordering/OrderServiceScreen';
import { makeFamily, monthly, msisdn, offer, productsPath } from '../testing/productAnswers';
import { CancelPrivatePayServiceScreen } from './CancelPrivatePayServiceScreen';
import { VippsReceiverEmployeePaymentScreen } from './VippsReceiverEmployeePaymentScreen';

const agreementPath = '/employee-payment/v1/agreement';

describe('an employee pays', () => {
  const agreement = { productOfferId: 1, productOfferName: 'Private data', vippsAgreementId: 'a1' };
  const paid = { ...agreement, status: 'ACTIVE' };
  const payment = { msisdn, productOfferId: 1 };
  const privateFamily = { productFamilyTag: 'DATA_PRIVATE_PAY' };

  /** Orders a package that the employee pays for, up to the payment app. */
  async function openPayment(answers: Answers, presses = 1) {
    const app = makeTestApp({
      [productsPath]: offer({ prices: monthly(149), mustBePaidPrivately: true }, privateFamily),
      'GET /mobile-subscription/v1/tel:42000001': { roles: [], msisdn, isCorporate: true },
      [`POST ${agreementPath}`]: { vippsUrl: 'vipps://pay' },
      ...answers,
    });
    setDevice({ installedApps: ['vipps'] });
    app.show(OrderServiceScreen, { msisdn, productId: 1 });
    await acceptTerms();
    await press(/Vipps/, presses);
    await waitFor(() => expect(app.visits).toEqual([['vipps://pay']]));
    return app;
  }

  const leaveAndReturn = () =>
    act(async () => {
      simulatedAppState.setInBackground(true);
      simulatedAppState.setInBackground(false);
    });

  test('the result opens once when the customer is back', async () => {
    // The service may leave out the status of its refusal.
    const none = refuse(404, { httpStatus: undefined });
    const { visits, writes } = await openPayment({ [`GET ${agreementPath}`]: none }, 2);
    expect(writes).toMatchObject([
      [
        `POST ${agreementPath}`,
        {
          ...payment,
          redirectUrl:
            'dozezizuvar://vipps-receiver-employee-payment?productOfferId=1&price=149&msisdn=42000001&corporate=true',
        },
      ],
    ]);
    expect(appStateService.current()).toBe('active');
    await leaveAndReturn();
    await leaveAndReturn();
    expect(visits.slice(1)).toMatchObject([
      ['VippsReceiverEmployeePaymentScreen', { ...payment, price: '149', isCorporate: true }],
    ]);
  });

  test('a package that is paid once is what the payment is for', async () => {
    const order = 'POST /payment-vipps/v2/orders';
    const { writes } = await openPayment({
      [productsPath]: offer({
        prices: [{ type: 'STARTUP_LIST_PRICE', value: 129 }],
        mustBePaidPrivately: true,
      }),
      [order]: { orderId: '7', paymentURL: 'vipps://pay' },
    });
    const products = [{ productId: 1 }];
    expect(writes).toMatchObject([[order, { type: 'PRIVATE_PAY_PRODUCTS', msisdn, products }]]);
  });

  test('an open payment for one package stays when another one is paid', async () => {
    const orders = '/payment-vipps/v2/orders';
    const { wrapper, writes } = makeTestApp({
      [`POST ${orders}`]: { orderId: '7', paymentURL: 'vipps://pay' },
      [`GET ${orders}/7`]: { orderStatus: 'STARTED' },
      [`DELETE ${orders}/7`]: {},
    });
    setDevice({ installedApps: ['vipps'] });
    for (const productId of [1, 2]) {
      const purchase = { kind: 'add-on', msisdn, productId, amount: 129, isCorporate: false } as const;
      const { result } = renderHook(() => usePayInPaymentApp(purchase), { wrapper });
      await act(async () => result.current.pay());
    }
    expect(writes.map(([request]) => request)).toEqual([`POST ${orders}`, `POST ${orders}`]);
  });

  const owned = {
    inventory: [
      makeFamily(
        { isCancellable: true, orders: [{ status: 'NO_CHANGE', inventoryProductId: '11' }] },
        privateFamily,
      ),
    ],
  };

  test.each([
    ['with its package', owned],
    [
      'whose package the subscription can’t cancel',
      { inventory: [makeFamily({ orders: [{ status: 'NO_CHANGE' }] }, privateFamily)] },
    ],
    ['without its package', offer({ prices: monthly(149) }, privateFamily)],
  ])('an agreement %s is ended from the package’s own page, once', async (_, products) => {
    const readAgreement = ({ query }: ArrivingRequest) => (isEqual(query, payment) ? paid : refuse(404));
    const { show, visits, writes } = makeTestApp({
      [productsPath]: products,
      [`GET ${agreementPath}`]: readAgreement,
      [`DELETE ${agreementPath}`]: {},
    });
    const details = show(ServiceDetailScreen, { msisdn, productId: 1 });
    await press('Cancel');
    expect(screen.queryByText('Cannot be canceled')).toBeNull();
    const params = { msisdn, productId: 1, productName: 'Ysmer' };
    expect(visits).toEqual([['CancelPrivatePayServiceScreen', params]]);
    details.unmount();

    const first = show(CancelPrivatePayServiceScreen, params);
    await press(/sure, cancel/);
    first.unmount();
    // The service still gives its old answer.
    const second = show(CancelPrivatePayServiceScreen, params);
    await screen.findByText('Ysmer is cancelled');
    expect(writes).toEqual([[`DELETE ${agreementPath}`, payment]]);
    second.unmount();

    // The package works until the end of the paid period.
    show(ServiceDetailScreen, { msisdn, productId: 1 });
    expect(screen.queryByText('Cannot be canceled')).toBeNull();
  });

  test('a cancellation without an answer isn’t told as a failed one', async () => {
    const lost = () => Promise.reject({ apiErrorInfo: { noAnswer: 'lost' } });
    const { show } = makeTestApp({
      [productsPath]: owned,
      [`GET ${agreementPath}`]: paid,
      [`DELETE ${agreementPath}`]: lost,
    });
    show(CancelPrivatePayServiceScreen, { msisdn, productId: 1, productName: 'Ysmer' });
    await press(/sure, cancel/);
    await screen.findByText('We got no answer');
    expect(screen.queryByText(/^Error/)).toBeNull();
  });

  test('an agreement that may have outlasted its package can be read again', async () => {
    const { answers, show } = makeTestApp({ [productsPath]: {} });
    show(CancelPrivatePayServiceScreen, { msisdn, productId: 1 });
    await screen.findByText('Refused');
    answers[`GET ${agreementPath}`] = paid;
    await press('Try again');
    await screen.findByText(/sure, cancel/);
  });

  test('a package that is newer than an earlier visit isn’t called missing', async () => {
    let answer: (products: unknown) => void = () => {};
    const products = new Promise((resolve) => (answer = resolve));
    const { client, show } = makeTestApp({
      [productsPath]: () => products,
      [`GET ${agreementPath}`]: refuse(404),
    });
    client.setQueryData(getGetAllProductsQueryKey(`tel:${msisdn}`), {}, { updatedAt: 1 });
    show(CancelPrivatePayServiceScreen, { msisdn, productId: 1 });
    await waitFor(() => expect(client.isFetching()).toBe(1));
    expect(screen.queryByText(/Something went wrong/)).toBeNull();
    answer(owned);
    await screen.findByText(/sure, cancel/);
  });

  test('an agreement that was never approved is cancelled before the next one', async () => {
    const { writes } = await openPayment({
      [`GET ${agreementPath}`]: { ...agreement, status: 'PENDING' },
      [`DELETE ${agreementPath}`]: {},
    });
    expect(writes.map(([operation]) => operation)).toEqual([
      `DELETE ${agreementPath}`,
      `POST ${agreementPath}`,
    ]);
  });

  test.each([503, 429])('no second payment starts while the first can’t be read: %s', async (status) => {
    const { answers, visits, writes } = await openPayment({ [`GET ${agreementPath}`]: refuse(404) });
    answers[`GET ${agreementPath}`] = refuse(status);
    await press(/Vipps/);
    await waitFor(() => expect(visits).toHaveLength(2));
    expect(visits[1]).toMatchObject(['VippsReceiverEmployeePaymentScreen', payment]);
    expect(visits[1]?.[1]).not.toHaveProperty('error');
    expect(writes).toHaveLength(1);
  });

  test.each([
    ['ACTIVE', 'Payment complete', 1],
    ['REJECTED', 'Something went wrong', 0],
    ['STOPPED', 'Something went wrong', 0],
    ['EXPIRED', 'Something went wrong', 0],
  ])('%s: %s', async (status, title, purchases) => {
    const { answers, locator, show } = makeTestApp({
      [`GET ${agreementPath}`]: { ...agreement, status: 'PENDING' },
    });
    const trackEvent = jest.spyOn(locator.getAnalyticsService(), 'trackEvent');
    show(VippsReceiverEmployeePaymentScreen, { ...payment, corporate: true });
    await waitFor(() => expect(isDisabled('Close')).toBe(false));
    answers[`GET ${agreementPath}`] = { ...paid, status };
    await screen.findByText(title);
    expect(trackEvent.mock.calls.filter(([name]) => name === 'purchase')).toHaveLength(purchases);
  });

  test('who pays again isn’t told the result of the first payment, which may still be open in another tab', async () => {
    const { answers, show } = makeTestApp({ [`GET ${agreementPath}`]: { ...agreement, status: 'REJECTED' } });
    const first = show(VippsReceiverEmployeePaymentScreen, payment);
    await within(first.container).findByText('Something went wrong');
    answers[`GET ${agreementPath}`] = neverAnswer;
    const second = show(VippsReceiverEmployeePaymentScreen, payment);
    expect(within(second.container).queryByText('Something went wrong')).toBeNull();
  });

  test('nor is the second payment called complete because the first one was, when its own result can’t be read', async () => {
    const { answers, show } = makeTestApp({ [`GET ${agreementPath}`]: paid });
    const first = show(VippsReceiverEmployeePaymentScreen, payment);
    await within(first.container).findByText('Payment complete');
    answers[`GET ${agreementPath}`] = refuse(429);
    const second = show(VippsReceiverEmployeePaymentScreen, payment);
    await within(second.container).findByText('Refused');
    expect(within(second.container).queryByText('Payment complete')).toBeNull();
    answers[`GET ${agreementPath}`] = { ...paid, status: 'REJECTED' };
    await within(second.container).findByText('Something went wrong', {}, { timeout: 4000 });
  });

  test('who goes back before the end is led to it again, and the data follows', async () => {
    const usage = ['/mobile-usage/v2/tel:4744180230'];
    const { answers, client, navigation, visits } = await openPayment({
      [`GET ${agreementPath}`]: refuse(404),
    });
    answers[`GET ${agreementPath}`] = { ...agreement, status: 'PENDING' };
    await leaveAndReturn();
    await waitFor(() => expect(visits).toHaveLength(2));
    act(() => navigation.goBack());
    client.setQueryData(usage, []);
    answers[`GET ${agreementPath}`] = paid;
    await waitFor(() => expect(client.getQueryState(usage)?.isInvalidated).toBe(true));
    await waitFor(() => expect(visits.slice(2)).toEqual([['back'], visits[1]]));
  });

  test('a result that can’t be read says so until it can', async () => {
    const { answers, requests, show } = makeTestApp({});
    show(VippsReceiverEmployeePaymentScreen, payment);
    await screen.findByText('Refused');
    const reads = requests.length;
    answers[`GET ${agreementPath}`] = () => new Promise(() => {});
    await waitFor(() => expect(requests.length).toBeGreaterThan(reads));
    expect(screen.queryByText('Refused')).not.toBeNull();
  });

  test('a payment that couldn’t start shows its error at once', async () => {
    const { requests, show } = makeTestApp({ [`GET ${agreementPath}`]: paid });
    const error = { errorCode: 50, description: 'The subscription has it already' };
    show(VippsReceiverEmployeePaymentScreen, { ...payment, error });
    await screen.findByText('The subscription has it already');
    await screen.findByText('Error code: 50');
    expect(requests).toEqual([]);
  });
});
