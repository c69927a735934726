import { mayOpen } from '@/platform/addresses';
import { mock_shop_offers_response } from './mock_shop_offers_response';

test('the offers can be read, and lead into the app, to a web page and to an address without a scheme', () => {
  const [output] = mock_shop_offers_response.outputs;
  const { offers } = JSON.parse(output?.value ?? '') as {
    offers: { dialogues: { CTALink: string }[] }[];
  };
  const links = offers.map(({ dialogues }) => dialogues.map(({ CTALink }) => CTALink));
  expect(links.map((ones) => ones.map(mayOpen))).toEqual([
    [true, true],
    [false, true],
  ]);
  expect(links.flat().filter((link) => link.startsWith('https://'))).toHaveLength(2);
});
