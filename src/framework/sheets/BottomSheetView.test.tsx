import { act, fireEvent, screen, within } from '@testing-library/react';
import { makeTestApp } from '@/screens/shared/testing/makeTestApp';
import { BaseBottomSheetScreen } from './BaseBottomSheetScreen';

const onDismiss = jest.fn();

const Sheet = () => (
  <BaseBottomSheetScreen
    onDismiss={onDismiss}
    content={[
      {
        type: 'title',
        title: 'Velg abonnement',
        data: [{ type: 'titleText', key: 'row', props: { title: 'Mobil Fri+' } }],
      },
    ]}
  />
);

function show() {
  const { navigation, show } = makeTestApp();
  show(Sheet, undefined, { below: [{ name: 'Home' }] });
  return navigation;
}
const passes = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onDismiss.mockClear();
  jest.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(400);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function pull(...ys: number[]) {
  const row = screen.getByText('Mobil Fri+');
  fireEvent.mouseDown(row, { clientY: 0 });
  for (const clientY of ys) fireEvent.mouseMove(row, { clientY });
  // Released long after the last move, so that only the distance counts, not the speed.
  const release = new MouseEvent('mouseup', { bubbles: true });
  Object.defineProperty(release, 'timeStamp', { value: Number.MAX_SAFE_INTEGER });
  fireEvent(row, release);
}

test.each<[string, () => void, number]>([
  ['Escape', () => fireEvent.keyDown(screen.getByText('Mobil Fri+'), { key: 'Escape' }), 1],
  ['a tap outside', () => fireEvent.click(within(screen.getByRole('dialog')).getByRole('presentation')), 1],
  ['its handle', () => fireEvent.click(screen.getByRole('button', { name: 'Close' })), 1],
  ['a long pull', () => pull(20, 300), 1],
  ['a short pull', () => pull(20, 60), 0],
  ['a pull that is taken back', () => pull(20, 300, 10), 0],
  ['a pull upwards', () => pull(-20, -300), 0],
])('%s: it closes, telling so once and after it has slid away', async (_, act, times) => {
  show();
  await passes(300);
  act();
  expect(onDismiss).not.toHaveBeenCalled();
  act();
  await passes(1000);
  expect(onDismiss).toHaveBeenCalledTimes(times);
});

test('a sheet whose route is left does not tell that it has closed, not even when it was closing', async () => {
  const container = show();
  expect(screen.getByRole('dialog', { name: 'Velg abonnement' })).toBeTruthy();
  fireEvent.keyDown(screen.getByText('Mobil Fri+'), { key: 'Escape' });
  act(() => container.goBack());
  await passes(1000);
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(onDismiss).not.toHaveBeenCalled();
});

test('another screen covers the sheet; going back shows it again', async () => {
  const container = show();
  act(() => container.navigate('Home'));
  await passes(1000);
  expect(screen.queryByText('Mobil Fri+')).toBeNull();
  act(() => container.goBack());
  expect(screen.getByText('Mobil Fri+')).toBeTruthy();
  expect(onDismiss).not.toHaveBeenCalled();
});
