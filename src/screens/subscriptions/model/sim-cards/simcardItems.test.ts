import { currentLanguage$ } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import {
  describeSimcard,
  makeSimcardCarouselItem,
  makeSimcardRow,
  type SimcardItem,
  sortSimcards,
} from './simcardItems';

beforeAll(() => currentLanguage$.set('en'));

const item = (facts: Partial<SimcardItem> = {}): SimcardItem => ({
  title: 'Watch',
  msisdn: '42000001',
  isBarred: false,
  ...facts,
});
const blocksOf = ({ props }: StackItem) => props.slots.flatMap(({ blocks }) => blocks);
const tagsOf = (card: StackItem) =>
  blocksOf(card).flatMap(({ type, props }) =>
    type === 'statusTag' ? `${props.label}, ${props.status}` : [],
  );

test.each<[Partial<SimcardItem>, string[], string[]]>([
  [{ isBarred: true, esimInfoStatus: 'DELETED' }, ['SIM blocked, critical'], ['SIM blocked, critical']],
  [
    { isBarred: true, network: '2G' },
    ['2G SIM, warning', 'SIM blocked, critical'],
    ['SIM blocked, critical'],
  ],
  [{ network: '4G', esimInfoStatus: 'ENABLED' }, [], []],
  [{ esimInfoStatus: 'ALLOCATED' }, ['Not activated, warning'], ['Not activated, warning']],
  [{ esimInfoStatus: 'DELETED' }, ['SIM deleted, critical'], ['SIM deleted, critical']],
])('%j is marked in a carousel with %j, in a list with %j', (facts, inCarousel, inList) => {
  expect(tagsOf(makeSimcardCarouselItem(item(facts)))).toEqual(inCarousel);
  expect(tagsOf(makeSimcardRow(item(facts)))).toEqual(inList);
});

test.each([
  [{ subtitle: 'Lysning 9' }, ['Lysning 9', '420 00 001']],
  [{ subtitle: 'Lysning 9', switchInfoOrder: true }, ['420 00 001', 'Lysning 9']],
  [{}, ['420 00 001']],
])('the lines of %j', (facts, tagline) => {
  const [icon] = blocksOf(makeSimcardCarouselItem(item(facts)));
  expect(icon?.props).toEqual({ productIcon: 'FallbackSIMIcon', title: 'Watch', tagline });
});

test('cards that only their serial numbers tell apart have keys of their own', () => {
  const keys = ['1', '2'].map((iccid) => makeSimcardRow(item({ iccid })).key);
  expect(new Set(keys).size).toBe(2);
});

test('the main card leads, the others stay in their order', () => {
  const simcards = (['TWIN', 'DATACARD1', 'MAIN', 'TWIN'] as const).map((simCardType, index) => ({
    simCardType,
    iccId: 'abcd'[index],
  }));
  expect(sortSimcards({ simcards }).map(({ iccId }) => iccId)).toEqual(['c', 'a', 'b', 'd']);
});

test('a device without a model isn’t named', () => {
  expect(describeSimcard({ mobileDeviceInformation: { vendor: 'Lysning' } })).toMatchObject({
    title: 'SIM card',
    subtitle: undefined,
  });
});
