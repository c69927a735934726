/** @jest-environment node */
import { handleDates } from '@/core/cache/handleDates';
import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { remoteConfigService } from '@/platform/remoteConfig';
import { makeQueryState } from '@/screens/shared/testing/makeQueryState';
import { people } from '../../../../local/operator/people';
import { startTestOperator } from '../../../../local/operator/testOperator';
import { getOrderedNuvelProduct } from './products/nuvelProducts';
import { findConsumerVpn, findRadirOduz } from './products/useHasNuvelOrRadirOduz';
import { chooseVpnProduct } from './products/useInitVpnProduct';
import { getStatusInfo } from './status/getStatusInfo';

let operator: Awaited<ReturnType<typeof startTestOperator>>;
beforeAll(async () => {
  currentLanguage$.set('en');
  await remoteConfigService.setDefaults(defaults);
  operator = await startTestOperator();
});
afterAll(() => operator.stop());

/** For each person: the package, the VPN product, and the security status of those with Glenvo. */
const expected: Record<string, unknown[]> = {
  nora: [78570, 'nuvel', 'Security breach!'],
  sander: [undefined, undefined, undefined],
  amina: [undefined, 'radirOduz', undefined],
  arne: [undefined, undefined, undefined],
  ingrid: [78570, 'nuvel', 'Security breach!'],
  tuva: [78570, 'nuvel', 'Pending activation!'],
};

test.each(Object.entries(expected))('%s', async (id, values) => {
  const person = people.find((candidate) => candidate.id === id);
  if (!person) throw new Error(`Nobody is called ${id}`);
  const { call } = await operator.logIn(person);
  const read = async (name: Parameters<typeof call>[0]) => handleDates((await call(name)).data);
  const products = await read('getSubscribedSubscriptions');
  const held = {
    hasConsumerNuvel: !!findConsumerVpn(products, 78580),
    hasRadirOduz: !!findRadirOduz(await read('getMobileSubscriptions')),
    answers: [],
    nuvelIsOrdered: false,
  };
  const readRecord = async (name: Parameters<typeof call>[0]) => ({
    ...makeQueryState(await read(name)),
    errorUpdateCount: 0,
  });
  const status = getStatusInfo({
    monitoring: await readRecord('status'),
    consent: await readRecord('getConsent'),
    alerts: await readRecord('getAlerts'),
  });
  const { securitySubscriptionType } = await read('getConsumerSecurityStatus');
  expect([
    getOrderedNuvelProduct(products)?.productOfferId,
    chooseVpnProduct(undefined, held),
    securitySubscriptionType && status.statusText,
  ]).toEqual(values);
});
