import { act, cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { PixelRatio } from 'react-native';
import { device } from '@/platform/simulated-phone/device';
import { KvadraProvider } from '../theme/KvadraProvider';
import { getTextStyle, Text, type TextProps } from './Text';

const show = (props: TextProps) => {
  render(
    <KvadraProvider>
      <Text {...props}>Hei</Text>
    </KvadraProvider>,
  );
  return getComputedStyle(screen.getByText('Hei'));
};

test.each([
  [{}, 'VeltrumArdveneUI-Normal', 18],
  [{ type: 'Link' }, 'VeltrumArdveneUI-Bold', 18],
  [{ weight: 'ExtraBoldSlanted' }, 'VeltrumArdveneUI-Bold', 18],
  [{ weight: 'Italic' }, 'normal', 18],
  [{ type: 'Title', weight: 'Italic', size: 'XS' }, 'VeltrumArdvene-Normal', 20],
  [{ type: 'Title', weight: 'Light' }, 'VeltrumArdveneUI-Normal', 32],
  [{ type: 'Display', weight: 'Light' }, 'VeltrumArdvene-ExtraBoldSlanted', 48],
] satisfies [TextProps, string, number][])('the look %j is drawn in %s of %i', (look, family, size) => {
  const { face, measure } = getTextStyle(look);
  expect([face.fontFamily, measure.fontSize]).toEqual([family, size]);
});

test('grows with the system, unless a scale of its own takes its place', () => {
  act(() => device.set({ fontScale: 2 }));
  expect(show({ size: 'S' }).fontSize).toBe('32px');
  cleanup();
  expect(show({ type: 'Title', size: 'S', scale: 1.5 })).toMatchObject({
    fontSize: '36px',
    lineHeight: '45px',
  });
  act(() => device.reset());
});

test('a figure has room for letters that are higher than its line, and moves nothing by it', () => {
  expect(show({ type: 'Display' })).toMatchObject({
    lineHeight: '48px',
    paddingTop: '8px',
    marginTop: '-8px',
    paddingBottom: '8px',
    marginBottom: '-8px',
  });
  cleanup();
  const fontScale = jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  expect(show({ type: 'Display' })).toMatchObject({ fontSize: '48px', paddingTop: '16px' });
  cleanup();
  expect(show({ type: 'Display', scale: 1 })).toMatchObject({ fontSize: '48px', paddingTop: '8px' });
  fontScale.mockRestore();
});

test('an empty text takes no room, where phones would keep a line free', () => {
  render(
    <KvadraProvider>
      <Text textProps={{ testID: 'empty' }}>{''}</Text>
    </KvadraProvider>,
  );
  expect(getComputedStyle(screen.getByTestId('empty')).height).toBe('0px');
});

test('a link keeps its colour; transparent text keeps only its place', () => {
  expect(show({ type: 'Link', color: 'text-neutral-secondary' }).color).toBe('rgb(16, 32, 249)');
  cleanup();
  expect(show({ color: 'transparent' }).opacity).toBe('0');
});

test('a text with an action is a link for the keyboard too', async () => {
  const onPress = jest.fn();
  show({ onPress });
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  await userEvent.click(screen.getByRole('link', { name: 'Hei' }));
  expect(onPress).toHaveBeenCalledTimes(2);
});
