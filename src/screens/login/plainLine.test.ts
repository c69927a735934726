import { plainLine } from './plainLine';

test.each([
  ['Sparebanken Nord', 'Sparebanken Nord'],
  [undefined, ''],
  [' \n Vipps  &  <b>co</b>\nCall 900 00 000', 'Vipps & <b>co</b>'],
  ['Vipps\u2028Call 900 00 000', 'Vipps'],
  ['\u202egro.live\u200b', 'gro.live'],
  ['Your account is blocked, go to evil.example', 'Your account is blocked, go t…'],
  ['Account closed. Call 900 00 000', 'Account closed. Call …'],
  ['Call ９００ － ００ ０００', 'Call …'],
  ['Call 9000 -- 0000 now', 'Call … now'],
  ['Bank 24, 2026', 'Bank 24, 2026'],
])('%j becomes %j', (text, line) => expect(plainLine(text)).toBe(line));
