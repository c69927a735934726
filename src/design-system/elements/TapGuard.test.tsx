import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { noteAppearance } from '@/platform/timeInSight';
import { TapGuard } from './TapGuard';

interface Press {
  on: string;
  /** Since the first one, in milliseconds. */
  after?: number;
  away?: number;
}

function show() {
  const pressed: string[] = [];
  render(
    <TapGuard>
      <div>
        {[
          ['Cancel', 'Cancel!'],
          ['Cancel at once', ''],
        ].map(([name = '', inside]) => (
          <button key={name} type="button" onClick={() => pressed.push(name)}>
            {name}
            <b>{inside}</b>
          </button>
        ))}
      </div>
    </TapGuard>,
  );
  return pressed;
}

/** jsdom has no pointer events, and no times of one's own. */
function dispatch(type: string, target: Element, { after = 0, away = 0 }: Press, more: object = {}) {
  const event = createEvent(type, target, { bubbles: true, cancelable: true }, { EventType: 'MouseEvent' });
  const fields = { clientX: 100 + away, clientY: 200, timeStamp: 1000 + after, ...more };
  for (const [name, value] of Object.entries(fields)) Object.defineProperty(event, name, { value });
  return fireEvent(target, event);
}

const touch = (press: Press) => {
  const target = screen.getByText(press.on);
  dispatch('pointerdown', target, press, { pointerType: 'touch' });
  // The browser clicks unless the touch is refused.
  if (dispatch('touchstart', target, press)) fireEvent.click(target);
};
const click = (press: Press & { count?: number }) => {
  const target = screen.getByText(press.on);
  const count = { detail: press.count ?? 1 };
  dispatch('pointerdown', target, press, { pointerType: 'mouse' });
  dispatch('mousedown', target, press, count);
  dispatch('click', target, press, count);
};

const first = { on: 'Cancel' };
const next = 'Cancel at once';
test.each<[string, () => void, string[]]>([
  ['a second tap on what has just appeared', () => touch({ on: next, after: 300 }), []],
  ['a third one, too', () => [300, 600].map((after) => touch({ on: next, after })), []],
  ['a later tap', () => touch({ on: next, after: 600 }), [next]],
  ['a tap elsewhere', () => touch({ on: next, after: 100, away: 80 }), [next]],
  ['a second tap on the same', () => touch({ on: 'Cancel!', after: 100 }), ['Cancel']],
  [
    'a key after a stray tap',
    () => {
      touch({ on: next, after: 300 });
      fireEvent.click(screen.getByText(next));
    },
    [next],
  ],
])('a touch, then %s', (_, then, expected) => {
  const pressed = show();
  touch(first);
  then();
  expect(pressed).toEqual(['Cancel', ...expected]);
});

test('a later tap doesn’t count on what appeared a moment ago, though another one does', () => {
  const pressed = show();
  touch(first);
  jest.spyOn(performance, 'now').mockReturnValueOnce(1800);
  noteAppearance(screen.getByText(next));
  touch({ on: next, after: 900 });
  expect(pressed).toEqual(['Cancel']);
  touch({ on: next, after: 1500 });
  expect(pressed).toEqual(['Cancel', next]);
});

test('a tap right after a scroll counts', () => {
  const pressed = show();
  const target = screen.getByText(first.on);
  dispatch('pointerdown', target, first, { pointerType: 'touch' });
  dispatch('pointercancel', target, first);
  touch({ on: next, after: 300 });
  expect(pressed).toEqual([next]);
});

test('a mouse: the browser tells a double click from two clicks', () => {
  const pressed = show();
  click(first);
  click({ on: next, after: 200, count: 2 });
  click({ on: next, after: 250 });
  expect(pressed).toEqual(['Cancel', next]);
});
