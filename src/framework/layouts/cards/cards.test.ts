import type { ContentItem, StackItem } from '../../content/types';
import { concatAndLocalizeRoles } from './makeFTVSubscriptionUsersCard';
import { makeHeroImagePromoCard } from './makeHeroImagePromoCard';
import { makeProductIconCard } from './makeProductIconCard';
import { makeProductIconRightTitleTaglineDescriptionCard } from './makeProductIconRightTitleTaglineDescriptionCard';
import { makePromoCard } from './makePromoCard';

const blocksOf = (card: StackItem) =>
  card.props.slots.flatMap(({ blocks }) => blocks).filter(({ type }) => type !== 'none');
const propsOf = (block?: ContentItem) => block?.props as Record<string, unknown>;

const press = () => {};
const cta = { label: 'Kjøp', onPress: () => {} };

test.each([
  ['nothing', undefined, undefined, undefined, ['productIcon'], false, undefined],
  ['a press', press, undefined, undefined, ['productIcon'], true, press],
  ['a call to action', press, cta, undefined, ['productIcon', 'callToAction'], false, undefined],
  ['a setting', press, cta, false, ['productIcon', 'details'], true, press],
])('a product card with %s', (_, onPress, callToAction, setting, types, isInteractive, cardPress) => {
  const card = makeProductIconCard('Sikkerhet', {
    key: 'card',
    onPress,
    callToAction,
    settingState: setting,
  });
  const blocks = blocksOf(card);
  expect(blocks.map(({ type }) => type)).toEqual(types);
  expect(propsOf(blocks[0]).isInteractive).toBe(isInteractive);
  expect(card.props.onPress).toBe(cardPress);
});

test.each([
  [[], ''],
  [['PAYER'], 'Payer'],
  [['OWNER', 'USER', 'USER', 'GUEST'], 'User & owner'],
  [['PAYER', 'OWNER', 'USER'], 'User, payer & owner'],
])('the roles %j are named "%s"', (roles, name) => {
  expect(concatAndLocalizeRoles(roles)).toBe(name);
});

test.each([
  [undefined, 299, undefined],
  [399, undefined, { details: '399,-/mo.' }],
  [399, 299, { details: '299,-/mo.', support: '*Ordinary 399,-/mo.' }],
  // A free product has a price too.
  [399, 0, { details: '0,-/mo.', support: '*Ordinary 399,-/mo.' }],
])('ordinary price %s, discounted %s', (ordinary, discounted, expected) => {
  const card = makeProductIconRightTitleTaglineDescriptionCard('TV', {
    key: 'k',
    ordinaryPrice: ordinary,
    discountedPrice: discounted,
  });
  expect(blocksOf(card)[1]?.props).toEqual(expected);
});

test('a promotion without a picture has only its button, which is disabled without an action', () => {
  const blocks = blocksOf(makePromoCard({ title: 'TV', description: 'Nå', actionProps: { label: 'Kjøp' } }));
  expect(blocks).toMatchObject([{ type: 'filledButtonBlock', props: { primaryDisabled: true } }]);
});

test('with a button title only the button of a picture card reacts', () => {
  const card = (buttonTitle?: string) =>
    makeHeroImagePromoCard({ imageSource: 1, title: 'TV', description: 'Nå', onPress: press, buttonTitle });
  expect(card().props.slots[1]?.onPress).toBe(press);
  expect(card('Se').props.slots[1]?.onPress).toBeUndefined();
  expect(propsOf(blocksOf(card('Se'))[2]).secondaryOnPress).toBe(press);
});
