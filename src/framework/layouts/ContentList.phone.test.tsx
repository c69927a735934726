import { render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { View } from '@/design-system/elements/View';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { makeScreenContent } from '../content/makeScreenContent';
import { ContentList } from './ContentList';

// Only React Native's own list knows of the keyboard.
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, left: 0, right: 0, bottom: 0 }),
}));

test('while the keyboard is open, a tap reaches the button that it hits', async () => {
  const header = <View testID="header" />;
  await render(
    <KvadraProvider>
      <ContentList content={makeScreenContent([])} contentStyle={{}} listFooterPadding="M" header={header} />
    </KvadraProvider>,
  );
  const inputs = jest.requireActual('react-native/Libraries/Components/TextInput/TextInputState').default;
  const field = {};
  inputs.registerInput(field);
  inputs.focusInput(field);
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } });

  let list = screen.getByTestId('header').parent;
  while (list && !list.props.onStartShouldSetResponderCapture) list = list.parent;
  expect(list?.props.onStartShouldSetResponderCapture({ target: {} })).toBe(false);
});
