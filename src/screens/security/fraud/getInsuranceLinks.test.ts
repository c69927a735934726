import type { SecuritySubscription } from '@/api-client/services/security-subscriptions/types';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getTermsUrl } from '@/core/terms';
import { setRemoteConfig } from '@/screens/shared/testing/makeTestApp';
import { getCoverCards } from './coverCards';
import { getInsuranceLinks } from './getInsuranceLinks';

const individual = 78557;
const household = 78558;
const packageId = 78570;
const inPackage = 78578;
const held = (productOfferId: number, children: number[] = []): SecuritySubscription => ({
  productOfferId,
  subscriptionId: 'S/1',
  subscriptionProduct: { publicName: '' },
  subscribedOffers: children.map((id) => ({ productOfferId: id, publicName: '' })),
});

beforeEach(() =>
  setRemoteConfig({
    URLGlenvoZovoreruvavuroruvPOI: 'glenvo',
    URLZovoreruvavuroruvIndividPOI: 'individual',
    URLZovoreruvavuroruvHusstandPOI: '',
    URLZovoreruvavuroruvPOI: 'package?id={id}',
  }),
);

test.each([
  ['an individual insurance', individual, [held(individual)], false, 'individual', individual],
  ['an empty address', household, [held(household)], false, undefined, household],
  ['a package', packageId, [held(packageId, [inPackage])], false, 'package?id=S%2F1', inPackage],
  [
    'a package without an id',
    packageId,
    [{ ...held(packageId, [inPackage]), subscriptionId: undefined }],
    false,
    undefined,
    inPackage,
  ],
  [
    'an insurance beside a package',
    household,
    [held(household), held(packageId, [inPackage])],
    false,
    undefined,
    household,
  ],
  ['Glenvo beside an insurance', individual, [held(individual)], true, 'glenvo', individual],
  ['no offer', undefined, [], false, undefined, undefined],
  ['no answer', packageId, undefined, false, undefined, packageId],
])('certificate and terms of %s', (_, productOfferId, subscriptions, hasGlenvo, certificate, termsOf) => {
  const links = getInsuranceLinks({ productOfferId, subscriptions, hasGlenvo });
  expect(links).toMatchObject({ terms: getTermsUrl({ id: termsOf }) });
  expect(links.certificate).toBe(certificate);
  expect(links.own).toBe(subscriptions?.[0]);
  expect(links.productPage).toBe(
    remoteText(
      productOfferId === individual
        ? 'URLZovoreruvavuroruvIndivid'
        : productOfferId === household
          ? 'URLZovoreruvavuroruvHusstand'
          : 'URLZovoreruvavuroruv',
    ),
  );
});

test('every card has all its texts', () => {
  // A text that isn't there throws.
  expect([getCoverCards('section_0').length, getCoverCards('section_1').length]).toEqual([7, 3]);
});
