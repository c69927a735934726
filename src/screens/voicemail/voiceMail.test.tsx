import { screen, waitFor } from '@testing-library/react';
import { fill, isChecked, isDisabled, press } from '@/screens/shared/testing/controls';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { type Answers, refuse } from '@/screens/shared/testing/serveAnswers';
import { ChangeVoiceMailEmailForwardingAddressScreen } from './ChangeVoiceMailEmailForwardingAddressScreen';
import { ChangeVoiceMailPinCodeScreen } from './ChangeVoiceMailPinCodeScreen';
import { VoiceMailSettingsScreen } from './VoiceMailSettingsScreen';

const root = '/voice-mail-configuration/v1/tel:42130755';
const settings: Answers = {
  [`GET ${root}/voice/directaccess/pin`]: { directAccessPinEnabled: true },
  [`GET ${root}/pin`]: { pinCode: '' },
  [`GET ${root}/forwarding/email/enabled`]: { forwardingEmailEnabled: false },
  [`GET ${root}/forwarding/email/address`]: { forwardingEmailAddress: '' },
  [`GET ${root}/voice/menu/language`]: { language: 'NO' },
  [`GET ${root}/voice/menu/support`]: { voiceMenuSupportEnabled: true },
  [`GET ${root}/notification/sms/enabled`]: { notificationSmsEnabled: true },
};
const showSettings = (answers: Answers = {}) => {
  const app = makeTestApp({ ...settings, ...answers });
  app.show(VoiceMailSettingsScreen, { msisdn: '42130755' });
  return app;
};

test('each setting shows as the service holds it', async () => {
  showSettings();
  await screen.findByText('****');
  for (const name of ['Activate PIN code', 'Read out support menu', 'SMS notifications', 'Norsk'])
    expect(isChecked(name)).toBe(true);
  // Without an address nothing can be forwarded.
  screen.getByText('Missing information');
  expect(screen.getAllByRole('switch')[1]?.getAttribute('aria-disabled')).toBe('true');
});

test('a switch sends its new value and follows the service', async () => {
  const { answers, writes } = showSettings();
  await screen.findByText('****');
  const path = `${root}/voice/directaccess/pin` as const;
  answers[`PUT ${path}`] = () => {
    answers[`GET ${path}`] = { directAccessPinEnabled: false };
    return {};
  };
  await press('Activate PIN code');
  expect(screen.queryByText('****')).toBeNull();
  await waitFor(() => expect(writes).toEqual([[`PUT ${path}`, { directAccessPinEnabled: 'false' }]]));
  await waitFor(() => expect(isDisabled('Activate PIN code')).toBe(false));
  expect(isChecked('Activate PIN code')).toBe(false);
});

test('what is changed shows before the service has carried it out', async () => {
  const { client, writes } = showSettings({
    [`PUT ${root}/voice/menu/support`]: {},
    [`PUT ${root}/voice/menu/language`]: {},
  });
  await press('Read out support menu');
  await press('English');
  await waitFor(() => expect(writes).toHaveLength(2));
  await waitFor(() => expect(client.isFetching()).toBe(0));
  expect([isChecked('Read out support menu'), isChecked('English')]).toEqual([false, true]);
});

test.each(['English', 'Activate PIN code', 'Send SMS with PIN code'])(
  'a refusal of "%s" is told, and leaves the settings as they were',
  async (choice) => {
    const { locator, writes } = showSettings();
    const showSnack = jest.spyOn(locator.getSnackService(), 'showSnack');
    await press(choice);
    await waitFor(() => expect(showSnack).toHaveBeenCalledWith(['Error', 'Refused']));
    expect(writes).toHaveLength(1);
    await waitFor(() => expect([isChecked('Norsk'), isChecked('Activate PIN code')]).toEqual([true, true]));
  },
);

test('a failed read replaces only its own section', async () => {
  showSettings({ [`GET ${root}/pin`]: refuse(), [`GET ${root}/forwarding/email/address`]: refuse() });
  await waitFor(() => expect(screen.getAllByText('Refused')).toHaveLength(2));
  expect(screen.queryByText('Activate PIN code')).toBeNull();
  expect(screen.queryByText('Missing information')).toBeNull();
  screen.getByText('Read out support menu');
});

test('a new PIN has four digits; a refused one can be corrected', async () => {
  const path = `PUT ${root}/pin` as const;
  const { answers, show, visits, writes } = makeTestApp({ [path]: refuse(400) });
  show(ChangeVoiceMailPinCodeScreen, { msisdn: '42130755' });
  await fill('New Kusvo PIN code', '11a');
  expect(isDisabled('Save')).toBe(true);
  await fill('New Kusvo PIN code', '11111');
  await press('Save', 2);
  await screen.findByText('Refused');
  expect(writes).toEqual([[path, { pinCode: '1111' }]]);
  answers[path] = refuse(504);
  await press('Save');
  await screen.findByText('We got no answer');
  expect(screen.queryByText('Error')).toBeNull();
  answers[path] = {};
  await fill('New Kusvo PIN code', '4826');
  await press('Save');
  await waitFor(() => expect(visits).toHaveLength(1));
  expect(visits[0]).toMatchObject(['FeedbackScreen', { status: 'success', nextScreen: 'popThis' }]);
});

test('a forwarding address can be saved once the old one is read and the new one is valid', async () => {
  const path = `PUT ${root}/forwarding/email/address` as const;
  const { answers, show, writes } = makeTestApp({ [path]: {} });
  show(ChangeVoiceMailEmailForwardingAddressScreen, { msisdn: '42130755' });
  await screen.findByText('Try again');
  expect(screen.queryByRole('textbox')).toBeNull();
  Object.assign(answers, settings);
  await press('Try again');
  const label = 'Add an email forwarding address for Kusvo';
  await fill(label, 'arne@');
  expect(isDisabled('Add email')).toBe(true);
  // A phone's keyboard puts a space after the address that it suggests.
  await fill(label, 'arne@myr.example ');
  await press('Add email');
  await waitFor(() => expect(writes).toEqual([[path, { forwardingEmailAddress: 'arne@myr.example' }]]));
});
