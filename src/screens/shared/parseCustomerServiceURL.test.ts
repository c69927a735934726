import { defaults } from '@/core/remote-config/defaults';
import { currentLanguage$ } from '@/core/texts/getString';
import { remoteConfigService } from '@/platform/remoteConfig';
import { getCustomerServiceURL, parseCustomerServiceURL } from './parseCustomerServiceURL';

test.each([
  ['{"NO":"no","EN":"en"}', { NO: 'no', EN: 'en' }, 'en'],
  ['{"NO":"no"}', { NO: 'no' }, undefined],
  ['null', null, undefined],
  ['https://', undefined, undefined],
])('%s is read as %j and leads English readers to %s', async (URLCustomerService, parsed, link) => {
  currentLanguage$.set('en');
  await remoteConfigService.setDefaults({ ...defaults, URLCustomerService });
  expect(parseCustomerServiceURL(URLCustomerService)).toEqual(parsed);
  expect(getCustomerServiceURL()).toBe(link);
});
