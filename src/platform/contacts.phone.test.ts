import { Alert } from 'react-native';
import { contacts } from './contacts';
import { pickedContact } from './testing/nativeModules';

const ask = jest.spyOn(Alert, 'alert');

test.each([
  ['one number that a messenger has saved once more', ['900 00 001', '+4790000001'], undefined],
  ['two', ['900 00 001', '+4790000001', '+47 900 00 001', '22 00 00 01'], ['900 00 001', '22 00 00 01']],
])('a contact with %s', async (_, phoneNumbers, choice) => {
  ask.mockReset().mockImplementation((_title, _text, buttons) => buttons?.at(-1)?.onPress?.());
  pickedContact.phoneNumbers = phoneNumbers.map((number) => ({ number }));
  const picked = await contacts.pick();
  expect(ask.mock.lastCall?.[2]?.map(({ text }) => text)).toEqual(choice);
  expect(picked?.phoneNumbers[0]).toBe(choice?.at(-1) ?? '900 00 001');
});
