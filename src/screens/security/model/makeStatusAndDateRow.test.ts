import { currentLanguage$ } from '@/core/texts/getString';
import { makeStatusAndDateRow } from './makeStatusAndDateRow';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 30, 0, 30) });
});
afterEach(() => jest.useRealTimers());

const dateOf = (publishDate?: Date) => {
  const { slots } = makeStatusAndDateRow({ publishDate, topic: 'SMS' }).props;
  const texts = slots.flatMap(({ blocks }) => blocks).filter((block) => block.type === 'text');
  return texts.map(({ props }) => props.children).join();
};

// The clocks go forward on 29 March.
test.each([
  [new Date(2026, 2, 30, 23), 'Today', 'I dag'],
  [new Date(2026, 2, 29, 23, 59), 'Yesterday', 'I går'],
  [new Date(2026, 2, 28, 23, 59), '2 days ago', '2 dager siden'],
  [new Date(2026, 3, 1), 'in 2 days', 'om 2 dager'],
  [new Date(2026, 0, 20), '2 months ago', '2 måneder siden'],
  [new Date(2024, 2, 1), '2 years ago', '2 år siden'],
  [undefined, '', ''],
])('%s is told as "%s" and "%s"', (publishDate, english, norwegian) => {
  currentLanguage$.set('en');
  expect(dateOf(publishDate)).toBe(english);
  currentLanguage$.set('nb');
  expect(dateOf(publishDate)).toBe(norwegian);
});
