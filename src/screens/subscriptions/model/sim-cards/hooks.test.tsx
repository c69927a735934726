import { renderHook, waitFor } from '@testing-library/react';
import { getGetPendingOrders1QueryKey } from '@/api-client';
import { nativeUtilModule } from '@/platform/nativeUtil';
import { makeTestApp, setDevice } from '@/screens/shared/testing/makeTestApp';
import { QRCodeActivationScreen } from '../../esim/QRCodeActivationScreen';
import { ESimActivationScreen } from '../../esim-activation/ESimActivationScreen';
import { useIsAllowedToFetchPukCodes } from './useIsAllowedToFetchPukCodes';
import { useSupportsEsim } from './useSupportsEsim';

const user = 'GET /mobile-subscription/v1/tel:4790000001/user';

test('only an owner asks who uses the number', async () => {
  const { requests, wrapper } = makeTestApp({ [user]: { birthDate: new Date() } });
  type Props = { roles?: ('USER' | 'OWNER' | 'PAYER')[] };
  const { result, rerender } = renderHook(
    ({ roles }: Props) => useIsAllowedToFetchPukCodes('4790000001', roles),
    { wrapper, initialProps: {} },
  );
  expect(result.current).toMatchObject({ data: false, isLoading: true });
  rerender({ roles: ['OWNER', 'USER'] });
  expect(result.current).toMatchObject({ data: true, isLoading: false });
  rerender({ roles: ['PAYER'] });
  expect(result.current).toMatchObject({ data: false, isLoading: false });
  expect(requests).toEqual([]);
  rerender({ roles: ['OWNER'] });
  expect(result.current).toMatchObject({ data: false, isLoading: true });
  await waitFor(() => expect(result.current).toMatchObject({ data: true, isLoading: false }));
});

test('an owner isn’t refused where the user’s age can’t be read', async () => {
  const { wrapper } = makeTestApp();
  const { result } = renderHook(() => useIsAllowedToFetchPukCodes('4790000001', ['OWNER']), { wrapper });
  await waitFor(() => expect(result.current.error).toMatchObject({ httpStatus: '400' }));
});

test('the phone tells whether it supports eSIM; without an answer it counts as supported', async () => {
  setDevice({ esim: { supported: false } });
  const { result } = renderHook(useSupportsEsim);
  expect(result.current).toBe('loading');
  await waitFor(() => expect(result.current).toBe(false));

  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const failure = new Error('no answer');
  jest.spyOn(nativeUtilModule, 'getSupportsEsim').mockRejectedValue(failure);
  const { result: failed } = renderHook(useSupportsEsim);
  await waitFor(() => expect(failed.current).toBe(true));
  expect(warn).toHaveBeenCalledWith('esim err: ', failure);
});

const esim = { msisdn: '43960215', iccId: '89' };
test.each<[string, (app: ReturnType<typeof makeTestApp>) => { unmount(): void }]>([
  ['this phone or another', ({ show }) => show(ESimActivationScreen, { ...esim, type: 'qr' })],
  ['another phone', ({ show }) => show(QRCodeActivationScreen, esim)],
])('an eSIM for %s may be installed once its code is left', (_, showCode) => {
  const app = makeTestApp();
  const orders = getGetPendingOrders1QueryKey();
  app.client.setQueryData(orders, []);
  const page = showCode(app);
  expect(app.client.getQueryState(orders)?.isInvalidated).toBe(false);
  page.unmount();
  expect(app.client.getQueryState(orders)?.isInvalidated).toBe(true);
});
