import { remoteConfigService as service } from './remoteConfig';

const answer = (status: number, body: unknown) => {
  window.fetch = jest.fn(async () => ({ ok: status === 200, status, json: async () => body }) as Response);
};

test('fetched values win over defaults and outlive a launch; a failed fetch changes nothing', async () => {
  expect(service.isConfigured()).toBe(true);
  await service.setDefaults({ flag: 'false', amount: '300' });
  answer(500, {});
  await expect(service.fetchAndActivate()).rejects.toThrow('500');
  expect(service.getValue('flag').asBoolean()).toBe(false);

  answer(200, { flag: 'true', broken: 1 });
  expect(await service.fetchAndActivate()).toBe(true);
  expect(await service.fetchAndActivate()).toBe(false);
  // A browser would answer the second one itself, for days.
  expect(window.fetch).toHaveBeenLastCalledWith(
    expect.any(String),
    expect.objectContaining({ cache: 'no-cache' }),
  );
  await service.setDefaults({ flag: 'false', amount: '300' });
  expect(service.getValue('flag').asBoolean()).toBe(true);
  expect(service.getValue('amount').asNumber()).toBe(300);
  expect(Object.keys(service.getAll())).toEqual(['flag', 'amount']);

  const missing = service.getValue('missing');
  expect([missing.asString(), missing.asBoolean(), missing.asNumber()]).toEqual(['', false, 0]);
});

test('a number that can’t be read keeps its default, a text may be empty', async () => {
  await service.setDefaults({ limit: '1000', offer: '78570' });
  answer(200, { limit: '2 000', offer: '' });
  await service.fetchAndActivate();
  expect(['limit', 'offer'].map((key) => service.getValue(key).asNumber())).toEqual([1000, 78570]);
  expect(service.getValue('offer').asString()).toBe('');
});
