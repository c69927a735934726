import { currentLanguage$ } from '@/core/texts/getString';
import type { ActionDelegate } from '../types';
import { createJorvoSubscriptionCardItems, createJorvoTuvraSubscriptionCardItems } from './makeTvCards';

beforeEach(() => currentLanguage$.set('en'));
const actionDelegate = {
  openTvSubInfo: jest.fn(),
  managePoints: jest.fn(),
} as Partial<ActionDelegate> as ActionDelegate;

const slots = (included: number, extra: number) => ({
  includedSlotsAmount: 4,
  filledIncludedSlotsAmount: included,
  filledExtraSlotsAmount: extra,
});
test.each([
  [slots(0, 0), '0 options', '0/4 included options used'],
  [slots(1, 0), '1 option', '1/4 included options used'],
  [slots(4, 1), '5 options', '4/4 included options used'],
  // Without figures it says what the subscription is.
  [undefined, 'Jorvo', 'Choose content with points'],
])('with %j a TV subscription shows "%s"', (figures, displayText, details) => {
  const subscription = { subscriptionId: 'T1', name: 'Jorvo Classic', slots: figures };
  const [card] = createJorvoTuvraSubscriptionCardItems([subscription], actionDelegate);
  expect(card?.displayItem).toMatchObject({ displayText, details });
  // What can't be found has no sheet to open.
  expect(card?.slot?.onPress).toBeUndefined();
});

test('a plain TV subscription opens its own pages', () => {
  const [, card] = createJorvoSubscriptionCardItems([{ id: '1' }, { id: '2' }], actionDelegate);
  expect(card?.accessibilityLabel).toBe('Subscription 2 of 2. Jorvo.');
  card?.slot?.onPress?.();
  expect(actionDelegate.openTvSubInfo).toHaveBeenCalledWith('2');
  const [manage] = card?.quickActions ?? [];
  if (manage) manage.onPress?.();
  expect(actionDelegate.managePoints).toHaveBeenCalledWith('2');
});
