import { act, renderHook } from '@testing-library/react';
import { NOTHING_SENT } from '@/screens/shared/changing/sendNow';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { useValidatedOrder } from './useValidatedOrder';

const order = 'POST /mobile-order/v2/order';
const fault = { validationErrors: [{ message: 'The number is taken' }] };

test.each<[object, Promise<unknown> | unknown, string[]]>([
  [{ newSubscriptions: [{}] }, 'ordered', [`${order}/validate`, order]],
  [{ newSubscriptions: [{}, fault] }, new Error('The number is taken'), [`${order}/validate`]],
  [{ importedSubscriptions: [fault] }, new Error('The number is taken'), [`${order}/validate`]],
  [{ bankIdAccessTokenRequired: true }, NOTHING_SENT, [`${order}/validate`]],
])('a validation that says %j leads to %s', async (validation, outcome, sent) => {
  const { wrapper, writes } = makeTestApp({ [`${order}/validate`]: validation, [order]: 'ordered' });
  const { result } = renderHook(useValidatedOrder, { wrapper });
  const answer = result.current({} as never);
  if (outcome instanceof Error) await expect(answer).rejects.toThrow(outcome.message);
  else expect(await answer).toBe(outcome);
  expect(writes.map(([request]) => request)).toEqual(sent);
});

test('who has left the page before the answer is told that the order needs BankID, not asked for it', async () => {
  const { navigation, visits, wrapper } = makeTestApp({
    [`${order}/validate`]: { bankIdAccessTokenRequired: true },
  });
  const { result } = renderHook(useValidatedOrder, { wrapper });
  act(() => navigation.goBack());
  await expect(result.current({} as never)).rejects.toThrow('BankID');
  expect(visits).toEqual([['back']]);
});
