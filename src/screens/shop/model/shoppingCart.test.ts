import {
  changeCart,
  countCompleteItems,
  getCartItemCompletionStatus,
  hasSingleChangeSubscription,
  makePending,
  markAsIncomplete,
  type ShoppingCartAction,
  type ShoppingCartItem,
} from './shoppingCart';

const complete: ShoppingCartItem = {
  status: 'complete',
  msisdn: '4790000001',
  newSubscriptionProductId: 1,
  newSubscriptionName: 'Plan 1',
  userId: 'u1',
  type: 'new',
  simType: 'E_SIM',
};
const pending: ShoppingCartItem = {
  status: 'incomplete',
  newSubscriptionProductId: 2,
  newSubscriptionName: 'Plan 2',
  type: 'new',
};

test.each<[string, Partial<ShoppingCartItem>, ShoppingCartItem['status']]>([
  ['with everything', {}, 'complete'],
  ['without a SIM type', { simType: undefined }, 'incomplete'],
  ['that changes a subscription, without a SIM type', { simType: undefined, type: 'change' }, 'complete'],
  ['with an empty number', { msisdn: '' }, 'incomplete'],
  ['with product 0', { newSubscriptionProductId: 0 }, 'incomplete'],
  ['without a user', { userId: undefined }, 'incomplete'],
  ['without a type', { type: undefined }, 'incomplete'],
])('an item %s', (_, fields, status) => {
  expect(getCartItemCompletionStatus({ ...complete, ...fields })).toBe(status);
});

const { status: _, ...allFields } = complete;

test.each<[string, ShoppingCartItem[], ShoppingCartAction, ShoppingCartItem[]]>([
  ['adds a finished item at the end', [pending], { type: 'ADD', item: allFields }, [pending, complete]],
  [
    'has no pending item to fill',
    [complete],
    { type: 'UPDATE_PENDING_ITEM', item: { userId: 'u2' } },
    [complete],
  ],
  [
    'replaces an earlier item when the pending one gets the same number',
    [complete, pending],
    { type: 'UPDATE_PENDING_ITEM', item: { msisdn: '90000001', type: 'import', userId: undefined } },
    [{ ...pending, msisdn: '90000001', type: 'import' }],
  ],
  [
    'drops a filled item whose number a later one has',
    [{ ...pending, msisdn: '4790000001' }, complete],
    { type: 'UPDATE_PENDING_ITEM', item: { userId: 'u2' } },
    [complete],
  ],
  [
    'completes the pending item, and clears what is named without a value',
    [pending],
    { type: 'UPDATE_PENDING_ITEM', item: { ...allFields, newSubscriptionName: undefined } },
    [{ ...complete, newSubscriptionName: undefined }],
  ],
  [
    'updates by number, with or without country code, and keeps the status',
    [complete, pending],
    { type: 'UPDATE', msisdn: '90000001', item: { userId: undefined } },
    [{ ...complete, userId: undefined }, pending],
  ],
  ['removes by status', [complete, pending], { type: 'REMOVE_BY_STATUS', status: 'complete' }, [pending]],
  ['removes an item', [complete, pending], { type: 'REMOVE_ITEM', prodId: 1, msisdn: '90000001' }, [pending]],
  [
    'removes nothing when only the number fits',
    [complete],
    { type: 'REMOVE_ITEM', prodId: 2, msisdn: '4790000001' },
    [complete],
  ],
  [
    'removes one of two numbers with the same plan',
    [complete, { ...complete, msisdn: '4790000002' }],
    { type: 'REMOVE_ITEM', prodId: 1, msisdn: '90000002' },
    [complete],
  ],
  ['removes an item without a number', [complete, pending], { type: 'REMOVE_ITEM', prodId: 2 }, [complete]],
  [
    'cleans up: an incomplete item that has all its fields stays, as a complete one',
    [{ ...complete, status: 'incomplete' }, pending],
    { type: 'CLEAN_UP_CART' },
    [complete],
  ],
  ['empties the cart', [complete, pending], { type: 'EMPTY_CART' }, []],
  ['ignores an unknown action', [complete], { type: 'OTHER' } as never, [complete]],
])('%s', (_, cart, action, expected) => {
  const before = JSON.stringify(cart);
  expect(changeCart(cart, action)).toEqual(expected);
  expect(JSON.stringify(cart)).toBe(before);
});

const change = { msisdn: '4790000002', userId: 'u1', type: 'change' as const };
test.each<[string, ShoppingCartItem[], Partial<ShoppingCartItem>, ShoppingCartItem[]]>([
  [
    'that another order has dropped comes back, and drops what that one left unfinished',
    [complete, pending],
    change,
    [complete, { ...change, status: 'incomplete' }],
  ],
  [
    'leaves another one in the cart whose plan is being changed',
    [{ ...complete, status: 'incomplete' }],
    change,
    [complete, { ...change, status: 'incomplete' }],
  ],
  [
    'takes the place of an earlier one for the same number',
    [{ ...complete, msisdn: '90000002' }],
    change,
    [{ ...complete, ...change, status: 'incomplete' }],
  ],
  [
    'from the cart keeps what was changed in it meanwhile',
    [{ ...complete, userId: 'u2' }],
    { msisdn: complete.msisdn, type: 'new' },
    [{ ...complete, userId: 'u2', status: 'incomplete' }],
  ],
  [
    'keeps what its page has chosen, also where it cleared a value',
    [{ ...complete, msisdn: '90000002' }],
    { ...change, ...allFields, msisdn: '4790000002', userId: 'u3', simType: undefined },
    [{ ...complete, msisdn: '4790000002', userId: 'u3', simType: undefined, status: 'incomplete' }],
  ],
])('an order’s item %s', (_, cart, item, expected) => expect(makePending(cart, item)).toEqual(expected));

test('an item is marked incomplete by its number and then no longer counts', () => {
  const changed = { ...complete, type: 'change' as const };
  expect(hasSingleChangeSubscription([changed])).toBe(true);
  const marked = markAsIncomplete([changed, { ...complete, msisdn: '4790000002' }], '90000001');
  expect(marked.map(({ status }) => status)).toEqual(['incomplete', 'complete']);
  expect(countCompleteItems(marked)).toBe(1);
});

test('an item that the operator has kept without its SIM type stays when something of it is changed', () => {
  const marked = markAsIncomplete([{ ...complete, simType: undefined }], '90000001');
  const filled = changeCart(marked, { type: 'UPDATE_PENDING_ITEM', item: { userId: 'u2' } });
  expect(countCompleteItems(filled)).toBe(1);
});
