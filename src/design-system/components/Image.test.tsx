import { fireEvent, render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { spacing } from '../theme/tokens';
import { averageColor } from './averageColor';
import { Image } from './Image';
import type { PictureSource } from './pictureSource';
import { type ImageOrIcon, renderImageOrIcon } from './renderImageOrIcon';

const Mark = (item: ImageOrIcon) => renderImageOrIcon(spacing.default, item);
const show = (element: ReactElement) => {
  const { container, rerender } = render(<KvadraProvider>{element}</KvadraProvider>);
  return {
    picture: () => container.querySelector('img') as HTMLImageElement,
    icon: () => container.querySelector('svg'),
    again: (next: ReactElement) => rerender(<KvadraProvider>{next}</KvadraProvider>),
    container,
  };
};

test.each(['', { uri: '' }, {}, null, undefined])('without an address (%j) an icon stands in', (source) => {
  const { picture, icon } = show(<Image source={source as PictureSource} />);
  expect(picture()).toBeNull();
  expect(icon()).not.toBeNull();
});

test('a failure lasts until the address changes, also back to the one that failed', () => {
  const { picture, icon, again } = show(<Image source={{ uri: '/a.png' }} />);
  fireEvent.error(picture());
  expect(picture()).toBeNull();
  expect(icon()).not.toBeNull();
  again(<Image source={{ uri: '/a.png' }} />);
  expect(picture()).toBeNull();
  again(<Image source="/b.png" />);
  expect(picture().getAttribute('src')).toBe('/b.png');
  again(<Image source="/a.png" />);
  expect(picture().getAttribute('src')).toBe('/a.png');
});

test.each<[ImageOrIcon['size'], string, string]>([
  ['L', '24px', '24px'],
  [{ width: 40 }, '40px', '16px'],
  [undefined, '16px', '16px'],
])('a small picture of size %j', (size, width, height) => {
  const item = { imgSrc: '/a.png', size } as ImageOrIcon;
  const { picture } = show(<Mark {...item} />);
  const box = getComputedStyle(picture().parentElement as HTMLElement);
  expect([box.width, box.height]).toEqual([width, height]);
});

test('a BlurHash tells its mean colour', () => {
  expect(averageColor('LEHV6nWB2yk8pyo0adR*.7kCMdnj')).toBe('rgb(151, 150, 149)');
});
