import { StackActions } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import {
  type OnUserPicked,
  useOnUserPicked,
  usePhoneNumberPickerScreenDelegate,
  useUserPickerScreenDelegate,
} from './pickerDelegates';

const answers: string[] = [];
function Opener({ params: { name } }: { params: { name: string } }) {
  useUserPickerScreenDelegate(
    () => {},
    undefined,
    (userId) => answers.push(`${name}: ${userId}`),
  );
  return null;
}

test('the visible screen gets the choice, also after the screen above it has closed', async () => {
  const { navigation, show } = makeTestApp();
  const { result } = renderHook(() => useOnUserPicked());
  const pick = (userId: string) => act(() => result.current?.(userId));
  show(Opener, { name: 'plans' });
  pick('1');
  await act(async () => navigation.dispatch(StackActions.push('Opener', { name: 'change' })));
  pick('2');
  await act(async () => navigation.dispatch(StackActions.pop()));
  pick('3');
  await act(async () => navigation.dispatch(StackActions.replace('PersonalOverview')));
  expect(result.current).toBeUndefined();
  expect(answers).toEqual(['plans: 1', 'change: 2', 'plans: 3']);
});

test('a closed opener removes only its own callback, and the latest callback is called', () => {
  const picked = renderHook(() => useOnUserPicked());
  const open = (onPicked: OnUserPicked) =>
    renderHook((callback) => useUserPickerScreenDelegate(() => {}, undefined, callback), {
      initialProps: onPicked,
    });
  const [outdated, current] = [jest.fn(), jest.fn()];
  const first = open(jest.fn());
  const second = open(outdated);
  second.rerender(current);
  first.unmount();
  act(() => picked.result.current?.('1'));
  expect(current).toHaveBeenCalledWith('1');
  expect(outdated).not.toHaveBeenCalled();
  second.unmount();
  expect(picked.result.current).toBeUndefined();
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
    const { result } = renderHook(() =>
      usePhoneNumberPickerScreenDelegate(open, defaultProductId, 'u1', () => {}),
    );
    result.current.showPicker(productId);
    expect(open.mock.calls).toEqual(calls);
  },
);
