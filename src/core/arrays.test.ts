import {
  groupArray,
  pairArray,
  shuffleArray,
  sortByCriteria,
  toggleElement,
  withoutDuplicates,
  withoutTheBools,
  withoutTheUndefined,
} from './arrays';

test('groupArray gives whole numbers first, and takes any key', () => {
  const groups = groupArray(['word', '10', '2', 'constructor', '2'], (key) => key);
  expect(Object.entries(groups)).toEqual([
    ['2', ['2', '2']],
    ['10', ['10']],
    ['word', ['word']],
    ['constructor', ['constructor']],
  ]);
});

test('only what is named is left out', () => {
  expect(withoutTheBools([true, 0, false, '', undefined])).toEqual([0, '', undefined]);
  expect(withoutTheUndefined([undefined, 0, null, '', false])).toEqual([0, '', false]);
  expect(withoutTheUndefined(undefined)).toEqual([]);
  expect(withoutDuplicates([1, '1', 1, 2], (key) => key)).toEqual([1, '1', 2]);
});

test('toggleElement adds what is missing and takes out what is there', () => {
  expect(toggleElement(['a'], 'b')).toEqual(['a', 'b']);
  expect(toggleElement(['a', 'b'], 'a')).toEqual(['b']);
});

test('sortByCriteria sorts in place and keeps equal elements in order', () => {
  const items = [5, 12, 3, 11, 4];
  const isLarge = (value: number) => value > 10;
  expect(sortByCriteria(items, isLarge)).toEqual([12, 11, 5, 3, 4]);
  sortByCriteria(items, isLarge, (a, b) => a - b);
  expect(items).toEqual([12, 11, 3, 4, 5]);
});

test('pairArray and shuffleArray keep every element', () => {
  expect(pairArray([1, 2, 3, 4, 5])).toEqual([[1, 2], [3, 4], [5]]);
  expect(pairArray([])).toEqual([]);
  const items = [1, 2, 3, 4, 5];
  expect(shuffleArray(items).sort()).toEqual(items);
  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  expect(shuffleArray(items)).toEqual([2, 3, 4, 5, 1]);
  expect(items).toEqual([1, 2, 3, 4, 5]);
  random.mockRestore();
});
