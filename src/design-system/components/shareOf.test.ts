import { shareOf } from './shareOf';

test.each([
  [0.5, 0.5],
  [50, 0.5],
  [1, 1],
  [1.2, 0.012],
  [150, 1],
  [-0.3, 0],
  [Number.NaN, 0],
  [undefined, 0],
  ['50%', 0.5],
  ['50 %', 0.5],
  ['0.5', 0.005],
  ['120%', 1],
  ['-20%', 0.2],
  ['12,5 %', 0.12],
  ['1.2.3', 0.012],
  ['all', 0],
])('%p fills %p of the bar', (progress, share) => {
  expect(shareOf(progress)).toBeCloseTo(share);
});
