import { listParameters, makeDeepLink } from './makeDeepLink';

const path = 'subscription-summary/:msisdn';
const parameters = listParameters(path, ['msisdn', 'product']);

test.each([
  [{}, 'subscription-summary/:msisdn'],
  [{ msisdn: '4712345678', product: '12 34' }, 'subscription-summary/4712345678?product=12%2034'],
  // What is typed stays within its place in the address.
  [{ msisdn: '1/../2?a=b' }, 'subscription-summary/1%2F..%2F2%3Fa%3Db'],
])('%j', (values, link) => {
  expect(makeDeepLink(path, parameters, values)).toBe(`dozezizuvar://${link}`);
});
