import axios from 'axios';
import { mutationDefaults, operationFacts, secondOperationFacts } from './facts';

test('tells every operation by name, and what the second generation sends differently', () => {
  expect(operationFacts.addProductToIdSecurityAgreement).toEqual({
    name: 'addProductToIdSecurityAgreement',
    method: 'POST',
    path: '/agreements/v1/idSecurity/products/{productId}',
    pathNames: ['productId'],
    hasQuery: true,
    kind: undefined,
  });
  expect(Object.keys(secondOperationFacts)).toHaveLength(64);
  expect(secondOperationFacts.startPayment?.hasQuery).toBe(true);
});

test('a restored write runs as the main generation sends it', async () => {
  const request = jest.spyOn(axios, 'request').mockResolvedValue({ data: 'done' });
  const defaults = new Map(mutationDefaults.map(([[key], options]) => [key, options]));
  await defaults.get('startPayment')?.mutationFn({ data: { amount: 5 } });
  expect(request).toHaveBeenCalledWith(expect.objectContaining({ method: 'POST', data: 'amount=5' }));
  expect(defaults.has('deleteUserDeviceSubscription')).toBe(true);
});
