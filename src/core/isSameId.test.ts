import { isSameId } from './isSameId';

test.each([
  [7, '7', true],
  ['S7', 'S7', true],
  [7, '07', false],
  [undefined, undefined, false],
  [undefined, 'undefined', false],
  [null, null, false],
])('%j and %j are the same: %s', (one, other, expected) => expect(isSameId(one, other)).toBe(expected));
