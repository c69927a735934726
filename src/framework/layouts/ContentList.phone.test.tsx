import { fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet } from 'react-native';
import { View } from '@/design-system/elements/View';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { makeButton } from '../content/commonItems';
import { makeScreenContent } from '../content/makeScreenContent';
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
      <ContentList content={makeScreenContent([])} footerHeight={0} listFooterPadding="M" header={header} />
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

const findList = () => screen.container.queryAll(({ props }) => props.contentContainerStyle)[0]?.props;

test('a list ends above the sticky footer, so that Android scrolls the field that is typed into clear of it', async () => {
  const button = makeButton('save', { label: 'Save' });
  await render(
    <KvadraProvider>
      <DefaultScreenLayout content={makeScreenContent([])} stickyFooter={button} />
    </KvadraProvider>,
  );
  const [footer] = screen.container.queryAll(({ props }) => props.edges);
  // With the room below it, which the phone's own buttons take.
  if (footer) await fireEvent(footer, 'layout', { nativeEvent: { layout: { height: 128 } } });
  expect(StyleSheet.flatten(findList()?.style)).toMatchObject({ marginBottom: 128 });
  expect(StyleSheet.flatten(findList()?.contentContainerStyle)).toMatchObject({ paddingBottom: 0 });
});

test.each([
  ['above the phone’s own buttons', false, 'additive', 48],
  ['right above the tab bar, which stands on those', true, 'off', 0],
])('what is lowest on a page stands %s', async (_, isAboveTabBar, edge, padding) => {
  await render(
    <KvadraProvider>
      <IsAboveTabBar value={isAboveTabBar}>
        <DefaultScreenLayout content={makeScreenContent([])} />
      </IsAboveTabBar>
    </KvadraProvider>,
  );
  const [footer] = screen.container.queryAll(({ props }) => props.edges);
  expect(footer?.props.edges.bottom).toBe(edge);
  const content = StyleSheet.flatten(findList()?.contentContainerStyle);
  expect(content).toMatchObject({ paddingBottom: padding });
  // Android wouldn't scroll that far down.
  expect(content).not.toHaveProperty('marginTop');
});
