import { currentLanguage$ } from '@/core/texts/getString';
import type { FixedPreorder, InternetSubscription } from '../types';
import { getInternetSubscriptionCarouselItem } from './getInternetSubscriptionCarouselItem';
import { getLyndaroCarouselItems } from './getLyndaroCarouselItems';
import { getPreorderFiberCarouselItem } from './getPreorderFiberCarouselItem';
import { recordActions } from './testing/recordActions';

beforeAll(() => currentLanguage$.set('en'));
const { calls, actionDelegate } = recordActions();
beforeEach(() => calls.splice(0));

const makeInternet = (changes: Partial<InternetSubscription>) =>
  getInternetSubscriptionCarouselItem({
    subscription: { id: 'f1', type: 'FIBER', isDqjSubscription: false, ...changes },
    subscriptionIndex: 0,
    subscriptionsLength: 3,
    actionDelegate,
  });
const keysOf = ({ quickActions }: ReturnType<typeof makeInternet>) =>
  quickActions.flatMap((action) => (action ? [action.key] : []));

test('internet shows its speed and offers what the subscription allows', () => {
  const speed = { down: 250, up: 50, unit: 'MBPS' as never };
  const fibre = makeInternet({ speed });
  expect(fibre.displayItem).toMatchObject({ displayText: '250 Mbps', details: '50 Mbps up' });
  expect(makeInternet({}).displayItem).toMatchObject({ displayText: '–', details: ' ' });
  expect(keysOf(fibre)).toEqual(['internetOrderEquipment', 'internetTroubleshooting']);
  expect(keysOf(makeInternet({ legalOperations: ['change'] }))).toContain('internetChangeSpeed');
  fibre.slot?.onPress?.();
  makeInternet({ type: 'FMBB', directoryNumber: '49070999' }).slot?.onPress?.();
  expect(calls).toEqual([
    ['openInternetSubscription', 'f1', undefined],
    ['openInternetSubscription', 'f1', '4749070999'],
  ]);
});

test('a subscription of the other platform changes speed, but has no page', () => {
  const card = makeInternet({ isDqjSubscription: true });
  expect(keysOf(card)).toContain('internetChangeSpeed');
  expect(card.slot?.onPress).toBeUndefined();
  expect(card.slot?.interactiveIcon).toBeUndefined();
});

test('a pre-order tells when it comes unless it is cancelled, and its place among the cards', () => {
  const preorder = {
    orderId: 'o1',
    address: 'Furustubben 21',
    productName: 'Fiber 250',
    expectedDeliveryQuarter: 'Q3 2027',
    statusDescription: 'Ordered',
    statusIcon: 'info' as const,
    isCancelled: false,
  };
  const make = (changes: Partial<FixedPreorder>) =>
    getPreorderFiberCarouselItem({
      preorder: { ...preorder, ...changes },
      subscriptionIndex: 2,
      totalSubscriptions: 3,
      actionDelegate,
    });
  expect(make({}).displayItem.details).toBe('Expected delivery Q3 2027');
  expect(make({ expectedDeliveryQuarter: undefined }).displayItem.details).toBe(' ');
  expect(make({ isCancelled: true }).displayItem.details).toBe(' ');
  expect(make({}).slot?.accessibilityLabel).toBe('Subscription 3 of 3');
});

describe('streaming bundles', () => {
  const bundle = (usedPointCount: number | undefined, numOfActivePlans: number, status = 'ACTIVE') => ({
    bundleId: 'b1',
    status: status as 'ACTIVE',
    usedPointCount,
    subscribedPlanVariant: [{ partnerId: 'podme' as const }],
    numOfActivePlans,
  });
  const make = (bundles: ReturnType<typeof bundle>[], error?: Error) =>
    getLyndaroCarouselItems({
      bundles,
      isLoading: false,
      error,
      customer: undefined,
      openLink: () => {},
      urlManageServices: '',
      urlWhatToWatch: '',
      urlManagePayment: '',
    });

  test.each([
    [4, 2, '4 services', '2 of 4 services activated'],
    [1, 1, '1 service', 'All services activated'],
    [undefined, 0, '1 service', '0 of 1 services activated'],
  ])('%s services, %s of them active', (points, active, displayText, details) =>
    expect(make([bundle(points, active)]).cardItems).toMatchObject([
      { displayItem: { displayText, details } },
    ]),
  );

  test('a failed refresh shows only to those who have a bundle', () => {
    const notFound = Object.assign(new Error(), { httpStatus: 404 });
    expect(make([bundle(1, 1)], new Error())).toMatchObject({
      cardItems: [{ type: 'error', key: 'error:1' }],
      isError: true,
    });
    for (const result of [
      make([bundle(1, 1)], notFound),
      make([], new Error()),
      make([bundle(1, 1, 'INACTIVE')]),
    ])
      expect(result).toEqual({ cardItems: [], isLoading: false, isError: false });
  });
});
