import { nextPayment, type PaymentEvent } from './nextPayment';
import type { Payment } from './paymentKinds';

type Progress = Payment['progress'];
const facts = { id: '7', purchase: '', amount: 300, startedAt: 0 };

test.each<[Payment['kind'], Progress, PaymentEvent, Progress | 'forgotten']>([
  ['top-up', 'open', 'read: pending', 'pending'],
  ['top-up', 'pending', 'read: done', 'ended'],
  ['top-up', 'pending', 'read: failed', 'ended'],
  ['top-up', 'pending', 'read: cancelled', 'ended'],
  // The customer has done that, and needn't be told.
  ['top-up', 'open', 'read: cancelled', 'forgotten'],
  ['top-up', 'open', 'no result within a minute', 'open'],
  ['top-up', 'pending', 'no result within a minute', 'pending'],
  ['top-up', 'ended', 'result told', 'forgotten'],
  ['top-up', 'open', 'given up', 'forgotten'],

  ['agreement', 'open', 'back from the payment app', 'pending'],

  ['invoice', 'open', 'link back: paid', 'pending'],
  ['invoice', 'open', 'link back: cancelled', 'forgotten'],
  ['invoice', 'open', 'no result within a minute', 'idle'],
  ['invoice', 'idle', 'link back: cancelled', 'forgotten'],
  ['invoice', 'idle', 'asked again', 'open'],
  ['invoice', 'pending', 'no result within a minute', 'ended'],
  ['invoice', 'ended', 'read: pending', 'pending'],
  ['invoice', 'pending', 'read: done', 'ended'],
  // An earlier payment page was still open.
  ['invoice', 'pending', 'link back: cancelled', 'pending'],
  ['invoice', 'ended', 'link back: cancelled', 'ended'],
])('%s that is %s, after “%s”: %s', (kind, progress, event, next) => {
  expect(nextPayment({ ...facts, kind, progress }, event)?.progress ?? 'forgotten').toBe(next);
});

test('the page with the result opens once by itself, and once more for a result that came after it was left', () => {
  const paid: Payment = { ...facts, kind: 'top-up', progress: 'pending' };
  const opened = nextPayment(paid, 'result page opened');
  expect(opened).toEqual({ ...paid, isShown: true });
  expect(opened && nextPayment(opened, 'read: done')).toEqual({ ...paid, progress: 'ended', isShown: false });
});
