import { InMemoryPreferenceStore, PreferencesService } from '@/core/preferences/PreferencesService';
import type { AuthRecord } from '@/core/preferences/schema';
import { cacheOwner } from './cacheOwner';

const tokenOf = (payload: string) => `e30.${Buffer.from(payload).toString('base64url')}.signature`;

test.each([
  ['a login', tokenOf('{"sub":"kari","name":"Kåre ÿ>?"}'), 'kari'],
  ['a token without a subject', tokenOf('{}'), ''],
  ['a text that is no token', 'no*.to*ken', ''],
  ['no login', undefined, ''],
])('%s owns the cache as %j says', (_, idToken, owner) => {
  const preferences = new PreferencesService(new InMemoryPreferenceStore());
  if (idToken) preferences.set('auth', { idToken } as AuthRecord);
  expect(cacheOwner(preferences)).toBe(owner);
  preferences.remove('auth');
  expect(cacheOwner(preferences)).toBe('');
});
