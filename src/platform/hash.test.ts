import { createHash } from 'node:crypto';
import { randomBase64Url, randomUuid, sha256Base64Url, sha256Hex } from './hash';

test.each([0, 3, 55, 56, 63, 64, 119, 1000])('digests a text of %i signs', (length) => {
  const text = 'æa9'.repeat(length).slice(0, length);
  expect(sha256Hex(text)).toBe(createHash('sha256').update(text).digest('hex'));
  expect(sha256Base64Url(text)).toBe(createHash('sha256').update(text).digest('base64url'));
});

test('random texts have the form that a login asks for', () => {
  expect(randomBase64Url(64)).toMatch(/^[\w-]{86}$/);
  expect(randomUuid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(randomUuid()).not.toBe(randomUuid());
});
