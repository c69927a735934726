import { act, render } from '@testing-library/react';
import { device } from '@/platform/simulated-phone/device';
import { type Kvadra, KvadraProvider, type ThemeMode, useKvadra } from './KvadraProvider';

let kvadra: Kvadra;
function Reader() {
  kvadra = useKvadra();
  return null;
}
const show = (mode?: ThemeMode | 'auto') =>
  render(
    <KvadraProvider defaultColorMode={mode}>
      <Reader />
    </KvadraProvider>,
  );
const setSystem = (colorScheme: ThemeMode) => act(() => device.set({ colorScheme }));
const textColor = () => kvadra.theme.colors['text-neutral-primary'];

afterEach(() => act(() => device.reset()));

test('follows the system unless told otherwise', () => {
  show();
  expect([kvadra.themeMode, textColor()]).toEqual(['light', '#000b2e']);
  expect(kvadra.theme.shadow.notPressed.M).toMatch(/^0 4px 12px 0 rgba\(0, 26, 102, 0\.02\), 0 2px 8px 0 /);
  setSystem('dark');
  expect([kvadra.themeMode, textColor()]).toEqual(['dark', '#ffffff']);
  expect(kvadra.theme.shadow.pressed.L).toMatchObject({ shadowOpacity: 0, elevation: 0 });
});

test('changed modes last until the system changes, and leave the mode as it is', () => {
  show('light');
  act(() => kvadra.changeModes('dark', 'default', 'default'));
  expect([kvadra.themeMode, textColor()]).toEqual(['light', '#ffffff']);
  setSystem('dark');
  expect([kvadra.themeMode, textColor()]).toEqual(['light', '#000b2e']);
  setSystem('light');
  expect(textColor()).toBe('#000b2e');
});

test('outside a provider it says what is missing', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<Reader />)).toThrow('useKvadra must be used within a KvadraProvider');
  jest.mocked(console.error).mockRestore();
});
