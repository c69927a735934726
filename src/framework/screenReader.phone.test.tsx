import { useIsFocused } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SkeletonLoading } from '@/design-system/components/SkeletonLoading';
import { SnackbarOverlay } from '@/design-system/components/SnackbarOverlay';
import { SwitchItem } from '@/design-system/components/SwitchItem';
import { Alert } from '@/design-system/elements/Alert';
import { Presence } from '@/design-system/elements/Presence';
import { View } from '@/design-system/elements/View';
import { KvadraProvider } from '@/design-system/theme/KvadraProvider';
import { makeScreenStack } from './content/makeScreenStack';
import { renderComponent } from './content/renderComponent';
import { ScreenFrame } from './navigation/ScreenFrame';
import { Sheet } from './sheets/Sheet';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(),
}));

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const draw = async (element: ReactElement | null) => {
  const { root } = await render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KvadraProvider>{element}</KvadraProvider>
    </SafeAreaProvider>,
  );
  if (!root) throw new Error('Nothing was drawn');
  return root;
};

test('a setting is one stop: its row tells name and state, the switch in it nothing', async () => {
  const root = await draw(<SwitchItem description="Varslinger" selected onPress={() => {}} />);
  expect(screen.getByRole('switch', { name: 'Varslinger', checked: true })).toBeTruthy();
  const [ownSwitch] = root.queryAll(({ type }) => type === 'AndroidSwitch');
  expect(ownSwitch?.props).toMatchObject({ on: true, importantForAccessibility: 'no' });
});

test('snacks are announced: Android keeps the box that says so', async () => {
  const root = await draw(<SnackbarOverlay tabBarHeight={60} />);
  const [region] = root.queryAll(({ props }) => props['aria-live'] === 'polite');
  expect(region?.props.collapsable).toBe(false);
});

test('a screen in sight that loads long says so, once for all its grey bars', async () => {
  jest.useFakeTimers();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const load = async (isFocused: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    const bars = [1, 2].map((key) => <SkeletonLoading key={key} type="rectangle" />);
    await draw(
      <ScreenFrame name="Familie">
        <View>{bars}</View>
      </ScreenFrame>,
    );
    await act(() => jest.advanceTimersByTime(5000));
    return announce.mock.calls;
  };
  expect(await load(false)).toEqual([]);
  expect(await load(true)).toEqual([['Loading...']]);
  jest.useRealTimers();
});

test('an alert on a page that another one covers is announced on the way back, and only if it is new', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const drawPage = (isFocused: boolean, text: string) => {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    return (
      <ScreenFrame name="Familie">
        <Alert says={[text]}>
          <View />
        </Alert>
      </ScreenFrame>
    );
  };
  const { rerender } = await render(drawPage(false, 'Feil'));
  expect(announce).not.toHaveBeenCalled();
  await rerender(drawPage(true, 'Feil'));
  for (const text of ['Feil', 'Advarsel', 'Feil']) await rerender(drawPage(false, text));
  await rerender(drawPage(true, 'Feil'));
  await rerender(drawPage(true, 'Advarsel'));
  expect(announce.mock.calls).toEqual([['Feil'], ['Advarsel']]);
});

test('a warning isn’t announced once more when it goes', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const warning = (
    <Alert says={['Ingen internettforbindelse']}>
      <View testID="warning" />
    </Alert>
  );
  const { rerender } = await render(<Presence>{warning}</Presence>);
  await rerender(<Presence />);
  expect(screen.getByTestId('warning', { includeHiddenElements: true })).toBeTruthy();
  expect(announce.mock.calls).toEqual([['Ingen internettforbindelse']]);
});

test('a sheet says its name, and has one button that closes it, not a nameless one around it too', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReset();
  const root = await draw(
    <Sheet label="Detaljer" onDismiss={() => {}}>
      {() => <View />}
    </Sheet>,
  );
  expect(announce.mock.calls).toEqual([['Detaljer']]);
  const stops = root.queryAll(({ props }) => props.focusable && !props['aria-hidden']);
  expect(stops.map(({ props }) => props.accessibilityLabel)).toEqual(['Close']);
});

test.each([
  ['a button in a card that can be pressed', () => {}, 1],
  ['none in another card, whatever its icon', undefined, 0],
])('a row with an icon is %s', async (_, onPress, count) => {
  const row = { type: 'circleIcon', key: 'row', props: { title: 'Dossmar', isInteractive: true } } as const;
  await draw(renderComponent(makeScreenStack([{ blocks: [row] }], 'card', { onPress })));
  const buttons = screen.queryAllByRole('button').filter(({ props }) => props.accessible);
  expect(buttons).toHaveLength(count);
});
