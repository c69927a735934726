import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import {
  type OnUserPicked,
  useOnUserPicked,
  usePhoneNumberPickerScreenDelegate,
  useUserPickerScreenDelegate,
} from './pickerDelegates';

interface OpenerProps {
  params: { name: string };
  onPicked?: OnUserPicked;
}
const answers: string[] = [];
function Opener({ params: { name }, onPicked }: OpenerProps) {
  useUserPickerScreenDelegate(
    () => {},
    undefined,
    onPicked ?? ((userId) => answers.push(`${name}: ${userId}`)),
  );
  return <Picker />;
}

let answer: OnUserPicked | undefined;
function Picker() {
  answer = useOnUserPicked();
  return null;
}
const pick = (userId: string) => act(() => answer?.(userId));

test('the visible screen gets the choice, also after the screen above it has closed', async () => {
  const { navigation, show } = makeTestApp();
  show(Opener, { name: 'plans' });
  pick('1');
  await act(async () => navigation.dispatch(StackActions.push('Opener', { name: 'change' })));
  pick('2');
  await act(async () => navigation.dispatch(StackActions.pop()));
  pick('3');
  expect(answers).toEqual(['plans: 1', 'change: 2', 'plans: 3']);
});

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const InTab = ({ route: { name } }: { route: { name: string } }) => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name={`plans in ${name}`} component={Plans} />
  </Stack.Navigator>
);
const inTabs: Record<string, OnUserPicked | undefined> = {};
function Plans({ route: { name } }: { route: { name: string } }) {
  useUserPickerScreenDelegate(
    () => {},
    undefined,
    (userId) => answers.push(`${name}: ${userId}`),
  );
  inTabs[name] = useOnUserPicked();
  return null;
}

test('each tab’s picker answers the screen beneath it', () => {
  answers.length = 0;
  render(
    <Tabs.Navigator screenOptions={{ lazy: false, headerShown: false }}>
      <Tabs.Screen name="Home" component={InTab} />
      <Tabs.Screen name="Shop" component={InTab} />
    </Tabs.Navigator>,
    { wrapper: makeTestApp().wrapper },
  );
  act(() => inTabs['plans in Home']?.('1'));
  act(() => inTabs['plans in Shop']?.('2'));
  expect(answers).toEqual(['plans in Home: 1', 'plans in Shop: 2']);
});

test('a closed opener removes only its own callback, and the latest callback is called', () => {
  const [outdated, current] = [jest.fn(), jest.fn()];
  const params = { name: '' };
  const [first, second] = [
    <Opener key="1" params={params} />,
    <Opener key="2" params={params} onPicked={outdated} />,
  ];
  const { rerender } = render([first, second], { wrapper: makeTestApp().wrapper });
  rerender([<Opener key="2" params={params} onPicked={current} />]);
  pick('1');
  expect(current).toHaveBeenCalledWith('1');
  expect(outdated).not.toHaveBeenCalled();
  rerender(<Picker />);
  expect(answer).toBeUndefined();
});

test.each([
  [undefined, undefined, []],
  [undefined, 5, [[{ productId: 5, userId: 'u1' }]]],
  [6, 5, [[{ productId: 6, userId: 'u1' }]]],
  [0, 5, []],
])(
  'the number picker for product %s, by default %s, is opened with %j',
  (productId, defaultProductId, calls) => {
    const open = jest.fn();
    const { result } = renderHook(
      () => usePhoneNumberPickerScreenDelegate(open, defaultProductId, 'u1', () => {}),
      { wrapper: makeTestApp().wrapper },
    );
    result.current.showPicker(productId);
    expect(open.mock.calls).toEqual(calls);
  },
);
