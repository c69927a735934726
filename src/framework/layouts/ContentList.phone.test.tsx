import { render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { View } from '@/design-system/elements/View';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { makeButton } from '../content/commonItems';
import { makeScreenContent } from '../content/makeScreenContent';
import type { ContentItem } from '../content/types';
import { IsAboveTabBar } from '../navigation/tabBarHeight';
import { ContentList } from './ContentList';
import { DefaultScreenLayout } from './DefaultScreenLayout';

// Only React Native's own list knows of the keyboard.
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView');

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, left: 0, right: 0, bottom: 48 }),
}));

test('while the keyboard is open, a tap reaches the button that it hits', async () => {
  const header = <View testID="header" />;
  await render(
    <KvadraProvider>
      <ContentList content={makeScreenContent([])} listFooterPadding="M" header={header} />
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

const button = makeButton('save', { label: 'Save' });
const findList = () => screen.container.queryAll(({ props }) => props.contentContainerStyle)[0];

test('a list ends above the sticky footer, so that Android scrolls the field that is typed into clear of it', async () => {
  await render(
    <KvadraProvider>
      <DefaultScreenLayout content={makeScreenContent([])} stickyFooter={button} />
    </KvadraProvider>,
  );
  const list = findList();
  let footer = screen.getByText('Save').parent;
  while (footer && footer.parent !== list?.parent) footer = footer.parent;
  expect(footer).toBeTruthy();
  expect(StyleSheet.flatten(footer?.props.style)).not.toMatchObject({ position: 'absolute' });
});

test.each([
  ['above the phone’s own buttons', false, 48],
  ['right above the tab bar, which stands on those', true, 0],
])('what is lowest on a page stands %s', async (_, isAboveTabBar, room) => {
  const show = (stickyFooter?: ContentItem) =>
    render(
      <KvadraProvider>
        <IsAboveTabBar value={isAboveTabBar}>
          <DefaultScreenLayout content={makeScreenContent([])} stickyFooter={stickyFooter} />
        </IsAboveTabBar>
      </KvadraProvider>,
    );
  await show();
  const content = StyleSheet.flatten(findList()?.props.contentContainerStyle);
  expect(content).toMatchObject({ paddingBottom: room });
  // Android wouldn't scroll that far down.
  expect(content).not.toHaveProperty('marginTop');
  await show(button);
  expect(StyleSheet.flatten(findList()?.props.contentContainerStyle)).toMatchObject({ paddingBottom: 0 });
  const paddings = screen.container
    .queryAll(({ props }) => props.style)
    .map(({ props }) => StyleSheet.flatten(props.style).paddingBottom);
  expect(paddings).toContain(16 + room);
});
