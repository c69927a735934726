import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactElement } from 'react';
import { KvadraProvider } from '../theme/KvadraProvider';
import { Accordion } from './Accordion';
import { CircleIcon } from './CircleIcon';
import { HardwareIcon } from './HardwareIcon';
import { PressableWrapper } from './PressableWrapper';
import { ProductIcon } from './ProductIcon';
import { StandaloneProductIcon } from './StandaloneProductIcon';
import { Text } from './Text';

const show = (element: ReactElement) => render(<KvadraProvider>{element}</KvadraProvider>).container;
const pictures = (element: ReactElement) => {
  const container = show(element);
  return [container.querySelectorAll('svg').length, container.querySelectorAll('img').length];
};

test.each<[string, ReactElement, number[]]>([
  ['a chevron beside an interactive row', <CircleIcon key="" title="A" isInteractive />, [2, 0]],
  ['none when the picture is there', <CircleIcon key="" title="A" isInteractive variant="right" />, [1, 0]],
  ['a stand-in without an address', <HardwareIcon key="" title="A" hardwareUri="" />, [1, 0]],
  ['the device', <HardwareIcon key="" title="A" hardwareUri="/phone.SVG" />, [0, 1]],
  ['the usual product', <ProductIcon key="" title="A" />, [1, 0]],
  ['the picture before the icon', <ProductIcon key="" productIcon="FiberIcon" productIconUri="/a" />, [0, 1]],
])('an illustration: %s', (_, element, drawn) => {
  expect(pictures(element)).toEqual(drawn);
});

test.each([
  ['XXL', '240px'],
  ['2XS', '96px'],
  [undefined, '96px'],
])('a product picture of size %s', (size, side) => {
  const container = show(<StandaloneProductIcon iconSource="/a.png" size={size as 'XXL'} />);
  const box = container.querySelector('img')?.parentElement as HTMLElement;
  expect(getComputedStyle(box).width).toBe(side);
});

test('a row is a button only if it does something, and named by its text', async () => {
  const onPress = jest.fn();
  show(
    <>
      <CircleIcon title="Still" />
      <CircleIcon title="Kari" tagline="912 34 567" onPress={onPress} />
    </>,
  );
  await userEvent.click(screen.getByRole('button', { name: /Kari.*912 34 567/ }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('an accordion tells whether it is open', () => {
  show(
    <>
      <Accordion title="More" collapsed onPress={() => undefined} />
      <Accordion title="Less" collapsed={false} onPress={() => undefined} />
    </>,
  );
  expect(screen.getByRole('button', { name: 'More', expanded: false })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Less', expanded: true })).toBeTruthy();
});

test('a wrapper with an action reports the start and the end of a press', async () => {
  const setIsPressed = jest.fn();
  show(
    <>
      <PressableWrapper setIsPressed={setIsPressed}>
        <Text>Still</Text>
      </PressableWrapper>
      <PressableWrapper setIsPressed={setIsPressed} onPress={() => undefined}>
        <Text>Card</Text>
      </PressableWrapper>
    </>,
  );
  await userEvent.click(screen.getByText('Still'));
  expect(setIsPressed).not.toHaveBeenCalled();
  await userEvent.click(screen.getByText('Card'));
  await new Promise((done) => setTimeout(done, 100));
  expect(setIsPressed.mock.calls).toEqual([[true], [false]]);
});
