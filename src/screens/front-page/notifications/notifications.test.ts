import type { PendingOrder, PendingSimCard } from '@/api-client/services/mobile-self-service/types';
import { currentLanguage$ } from '@/core/texts/getString';
import type { ContentItem, OptionalItem, StackItem } from '@/framework/content/types';
import type { ExpiryTimes } from '../dismissals';
import type { RoamingAbroadEntry } from '../types';
import { arrangeNotifications } from './arrangeNotifications';
import { getPrioritizedPortingSim, makePortingWelcomeCard } from './makePortingWelcomeCard';
import { makeRecommendedProductCards } from './makeRecommendedProductCards';
import { makeRoamingAbroadInfoCard } from './makeRoamingAbroadInfoCard';
import { makeRoamingAbroadInfo, withoutOutdatedDismissals } from './roamingDismissals';
import { selectPortingOrders } from './useGetPendingOrdersForMobile';

const msisdn = '43960215';
const other = '42130811';
beforeEach(() => currentLanguage$.set('en'));

const card = (key: string): ContentItem => ({ type: 'titleText', key, props: { title: key } });
const buttonOf = (item: OptionalItem) =>
  (item as StackItem).props.slots
    .flatMap(({ blocks }) => blocks)
    .find(({ type }) => type === 'filledButtonBlock')?.props as {
    secondaryTitle?: string;
    secondaryOnPress(): void;
    primaryOnPress(): void;
  };

describe('the cards of a segment', () => {
  const cards = {
    zerudaruver: card('rules'),
    glenvo: card('security'),
    onboarding: card('tour'),
    porting: card('porting'),
    permission: undefined,
    contactInfo: card('contact'),
    general: (['mobile', 'tv'] as const).map((segment) => ({ segment, row: card(`promo ${segment}`) })),
    recommended: [card('product 1'), card('product 2')],
    promoted: [card('feature')],
    roaming: card('roaming'),
    tvTips: card('tips'),
  };
  const products = 'product 1, product 2';
  test.each([
    ['mobile', `rules, security, tour, porting, contact, promo mobile, ${products}, feature, roaming`],
    ['family', `rules, security, tour, porting, contact, ${products}, feature, roaming`],
    [undefined, `rules, security, tour, porting, contact, ${products}, feature, roaming`],
    ['internet', `tour, contact, ${products}`],
    ['tv', `contact, promo tv, ${products}, tips`],
    ['lyndaro', `contact, ${products}`],
  ] as const)('%s', (segment, expected) => {
    expect(
      arrangeNotifications(segment, cards)
        .map(({ key }) => key)
        .join(', '),
    ).toBe(expected);
  });
});

const order = (changes: Partial<PendingOrder> = {}): PendingOrder => ({
  msisdn,
  orderType: 'IMPORT',
  orderDate: new Date(2024, 4, 1),
  ...changes,
});

test('of the numbers that move here, the newest order counts', () => {
  const newer = order({ orderDate: new Date(2024, 4, 9) });
  const elsewhere = order({ msisdn: other, orderDate: new Date(2024, 4, 3) });
  const orders = [order(), newer, elsewhere, order({ msisdn: '4396021' }), order({ orderType: 'NEW' })];
  expect(selectPortingOrders(orders)).toEqual([newer, elsewhere]);
});

describe('a number that moves here', () => {
  const eSim = (
    status: NonNullable<PendingSimCard['eSimProfile']>['status'],
    iccId?: string,
  ): PendingSimCard => ({
    iccId,
    formFactor: 'E_SIM',
    simCardType: 'MAIN_SIM',
    eSimProfile: { status },
  });
  const physical: PendingSimCard = { iccId: 'p', formFactor: 'MULTI_SIM', simCardType: 'MAIN_SIM' };
  const key = (iccId: string) => `porting_welcome_${msisdn}_${iccId}`;

  test.each<[string, PendingSimCard[], ExpiryTimes, string | undefined]>([
    ['what to install comes first', [physical, eSim('ENABLED', 'e'), eSim('RELEASED', 'r')], {}, 'r'],
    ['a deleted one goes before a disabled one', [eSim('DISABLED', 'd'), eSim('DELETED', 'x')], {}, 'x'],
    ['a dismissed one makes way', [physical, eSim('ALLOCATED', 'a')], { [key('a')]: 0 }, 'p'],
    ['any other time dismisses nothing', [physical, eSim('ALLOCATED', 'a')], { [key('a')]: 1 }, 'a'],
    ['all dismissed', [physical, eSim('ALLOCATED', 'a')], { [key('a')]: 0, [key('p')]: 0 }, undefined],
    ['an installed one asks for nothing', [eSim('INSTALLED', 'i')], {}, undefined],
    ['no SIM cards', [], {}, undefined],
  ])('%s', (_, simCards, times, iccId) => {
    expect(getPrioritizedPortingSim({ msisdn, simCards }, times)?.iccId).toBe(iccId);
  });

  const make = (changes: Partial<PendingOrder>, inView = msisdn) => {
    const open = jest.fn();
    const setTimes = jest.fn();
    return {
      card: makePortingWelcomeCard({
        pendingOrders: [order(changes)],
        msisdnInView: inView,
        openPortingStatus: open,
        expiryTimes: {},
        setExpiryTimes: setTimes,
        isLoading: false,
      }),
      open,
      setTimes,
    };
  };

  test('its card leads to the SIM card, with the day when it moves', () => {
    const importDateAndTime = new Date(2024, 4, 17, 12, 30);
    const { card: shown, open } = make({ simCards: [eSim('ALLOCATED', 'a')], importDateAndTime });
    expect(buttonOf(shown).secondaryTitle).toBe('Pre-install eSIM');
    buttonOf(shown).secondaryOnPress();
    expect(open).toHaveBeenCalledWith({
      msisdn,
      iccId: 'a',
      isESim: true,
      status: 'ALLOCATED',
      type: 'MAIN_SIM',
      dateString: 'May 17, 2024',
      timeString: '12:30',
    });
  });

  test('without serial number or date it works as well, and shows for its own number alone', () => {
    const { card: shown, open, setTimes } = make({ simCards: [eSim('DELETED')] });
    buttonOf(shown).secondaryOnPress();
    expect(open.mock.calls[0][0]).toEqual({
      msisdn,
      iccId: '',
      isESim: true,
      status: 'DELETED',
      type: 'MAIN_SIM',
    });
    (shown as StackItem).props.onDismiss?.();
    expect(setTimes.mock.calls[0][0]({ kept: 5 })).toEqual({ kept: 5, [key('')]: 0 });
    expect(make({ simCards: [physical] }, other).card).toBeUndefined();
  });
});

describe('abroad', () => {
  const key = (country: string, number = msisdn) =>
    `hide_info_card_for_countryIso:${country}_msisdn:${number}`;
  const at = (countryIso?: string, number = msisdn): Omit<RoamingAbroadEntry, 'cardIsVisible'> => ({
    msisdn: number,
    roamingStatus: { status: countryIso ? 'ABROAD_WITH_NORMAL_PRICES' : 'NORWAY', countryIso },
  });
  const dismissed = { [key('SE')]: 0 };

  test.each([
    ['still there', dismissed, [at('SE')], dismissed],
    ['home again', dismissed, [at()], {}],
    [
      'in the next country',
      { ...dismissed, [key('DK')]: 0, kept: 0 },
      [at('DK')],
      { [key('DK')]: 0, kept: 0 },
    ],
    ['another number is home', dismissed, [at(undefined, other)], dismissed],
    ['a number that ends alike', { [key('SE', `1${msisdn}`)]: 0 }, [at()], { [key('SE', `1${msisdn}`)]: 0 }],
    ['where the number is isn’t known', dismissed, [{ msisdn }], dismissed],
  ])('a dismissal lasts one stay: %s', (_, times, entries, expected) => {
    const left = withoutOutdatedDismissals(times, entries);
    expect(left).toEqual(expected);
    if (expected === times) expect(left).toBe(times);
  });

  const open = jest.fn();
  const onDismissCard = jest.fn();
  const make = (entries: RoamingAbroadEntry[], inView = msisdn) =>
    makeRoamingAbroadInfoCard(
      { roamingAbroadInfo: entries, onDismissCard, isLoading: false, refetch: async () => {} },
      inView,
      open,
    );

  test('a card shows for the number in view until it is dismissed, and never without a country', () => {
    const abroad = [at('CH', other), at('CH')];
    expect(make(makeRoamingAbroadInfo(abroad, {}))).toMatchObject({
      key: `${msisdn}_roaming_abroad_info_card`,
    });
    expect(make(makeRoamingAbroadInfo(abroad, { [key('CH')]: 0 }))).toBeUndefined();
    expect(make(makeRoamingAbroadInfo(abroad, {}), '49070118')).toBeUndefined();
    const nowhere = { msisdn, roamingStatus: { status: 'ABROAD_WITH_NORMAL_PRICES' as const } };
    expect(make(makeRoamingAbroadInfo([nowhere], {}))).toBeUndefined();
  });

  test.each([
    ['ABROAD_WITH_NORMAL_PRICES', 'Sveits', 'Welcome to Sveits'],
    ['ABROAD_WITH_NORMAL_PRICES', undefined, 'Bon voyage!'],
    ['ABROAD_WITH_NORWEGIAN_PRICES', undefined, "You can use your mobile as you're used to without"],
  ] as const)('%s in the country %s is greeted with "%s"', (status, countryName, text) => {
    const roamingStatus = { status, countryIso: 'CH', countryName };
    expect(JSON.stringify(make([{ msisdn, roamingStatus, cardIsVisible: true }]))).toContain(text);
  });

  test('data is for sale only where home prices don’t hold', () => {
    const swiss = { ...at('CH'), cardIsVisible: true };
    buttonOf(make([swiss])).secondaryOnPress();
    expect(open).toHaveBeenCalledWith(expect.objectContaining({ msisdn, countryIso: 'CH' }));
    expect(onDismissCard).not.toHaveBeenCalled();

    const swedish = { status: 'ABROAD_WITH_NORWEGIAN_PRICES' as const, countryIso: 'SE' };
    buttonOf(make([{ msisdn, roamingStatus: swedish, cardIsVisible: true }])).secondaryOnPress();
    expect(onDismissCard).toHaveBeenCalledWith('SE', msisdn);

    const withoutHomePrices = { ...swedish, isRoamLikeHomeEnabled: false };
    buttonOf(make([{ msisdn, roamingStatus: withoutHomePrices, cardIsVisible: true }])).secondaryOnPress();
    expect(open).toHaveBeenLastCalledWith(expect.objectContaining({ countryIso: 'SE' }));
  });
});

test('a product is recommended only to its own number', () => {
  const product = { productId: 7, buttonLabel: 'Get started' };
  const cards = makeRecommendedProductCards({
    recommendedProducts: [
      { ...product, msisdn },
      { ...product, msisdn: other },
    ],
    subscriptionInView: other,
    onNavigateToServiceDetails: jest.fn(),
    onDismissProduct: jest.fn(),
    isLoading: false,
  });
  expect(cards).toHaveLength(1);
});
