import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configure, fireEvent, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import type { ReactElement } from 'react';
import { controlOf, showScreen } from '@/screens/shared/testing/showScreen';
import { UnblockSimCardScreen } from '../block/UnblockSimCardScreen';
import { CancelSimScreen } from './CancelSimScreen';
import { ChangeSimNameScreen } from './ChangeSimNameScreen';
import { ChangeTwinSettingsScreen } from './ChangeTwinSettingsScreen';

// Whole screens are drawn, which takes a busy machine a while.
configure({ asyncUtilTimeout: 5000 });

const Stack = createNativeStackNavigator<ParamListBase>();

const show = (shown: ReactElement, answers: Record<string, unknown>) =>
  showScreen(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Shown">{() => shown}</Stack.Screen>
        <Stack.Screen name="FeedbackScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    answers,
  );

const isDisabled = (text: string) => controlOf(text).getAttribute('aria-disabled') === 'true';
const pressTwice = (text: string) => {
  const control = controlOf(text);
  fireEvent.click(control);
  fireEvent.click(control);
};

const handsets = (simCard: object) => ({
  'GET /handsets/v1/': [{ simCard: { msisdn: '42000002', ...simCard } }],
});
const orders = { 'POST /mobile-subscription/v1/orders': {} };

test('only a card whose product is known can be cancelled, and only once', async () => {
  const { writes } = show(<CancelSimScreen params={{ msisdn: '42000002' }} />, {
    ...handsets({ type: 'TWIN', inventoryProductId: 7 }),
    ...orders,
  });
  await screen.findByText('Twin SIM');
  pressTwice('Confirm');
  await waitFor(() => expect(writes).toHaveLength(1));
});

test('a card without a product is not cancelled', async () => {
  show(<CancelSimScreen params={{ msisdn: '42000002' }} />, handsets({ type: 'TWIN' }));
  await screen.findByText('Try again');
  expect(isDisabled('Confirm')).toBe(true);
});

test('a name is sent once it is known or typed, at most 20 letters of it', async () => {
  const { writes } = show(<ChangeSimNameScreen params={{ simMsisdn: '42000002' }} />, {
    ...handsets({ personalName: 'Watch' }),
    ...orders,
  });
  expect(isDisabled('Change SIM name')).toBe(true);
  const field = await screen.findByDisplayValue('Watch');
  fireEvent.change(field, { target: { value: 'A watch for the mountains' } });
  await screen.findByDisplayValue('A watch for the moun');
  pressTwice('Change SIM name');
  await waitFor(() => expect(writes).toHaveLength(1));
});

test('a card is opened by its own number, not by that of its subscription', async () => {
  const { writes } = show(
    <UnblockSimCardScreen params={{ msisdn: '42000001', simMsisdn: '42000002' }} />,
    {},
  );
  fireEvent.change(screen.getByPlaceholderText('4 digits'), { target: { value: '12345' } });
  await screen.findByDisplayValue('1234');
  fireEvent.click(controlOf('Unblock'));
  await waitFor(() => expect(writes[0]).toMatch('DELETE /mobile-subscription/v1/tel:42000002/barring'));
});

const twin = '/mobile-traffic-configuration/v1/tel:42000002/twin';
const subscription = 'GET /mobile-subscription/v1/tel:42000002';

test('twin settings that can’t be chosen are saved as they were', async () => {
  const { writes } = show(<ChangeTwinSettingsScreen params={{ simMsisdn: '42000002' }} />, {
    [subscription]: {},
    [`GET ${twin}`]: {
      smsConfig: { copyStatus: 'DISABLED' },
      mmsConfig: { receiveCopy: false },
      voiceConfig: { incomingVoiceIsBlocked: 'REMOVING' },
    },
    [`PUT ${twin}`]: {},
  });
  const rows = await screen.findAllByRole('checkbox');
  expect(rows.map((row) => row.getAttribute('aria-checked'))).toEqual(['false', 'false', 'true']);
  for (const row of rows) fireEvent.click(row);
  await waitFor(() => expect(rows[1]?.getAttribute('aria-checked')).toBe('true'));
  fireEvent.click(controlOf('Save'));
  await waitFor(() => expect(writes).toHaveLength(1));
  const data = {
    smsConfig: { copyStatus: 'OFF' },
    mmsConfig: { receiveCopy: true },
    voiceConfig: { incomingVoiceIsBlocked: 'REMOVING' },
  };
  expect(axios.request).toHaveBeenCalledWith(expect.objectContaining({ method: 'PUT', data }));
});

test('calls of a business agreement are settled on its own page', async () => {
  show(<ChangeTwinSettingsScreen params={{ simMsisdn: '42000002' }} />, {
    [subscription]: { isMemberOfBrevolaAgreement: true },
    [`GET ${twin}`]: {},
  });
  await screen.findByText('Edit settings');
  expect(screen.getAllByRole('checkbox')).toHaveLength(2);
});
