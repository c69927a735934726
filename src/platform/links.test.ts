import { device } from './device';
import { links } from './links';

let open: jest.SpyInstance;
beforeEach(() => {
  device.reset();
  open = jest.spyOn(window, 'open').mockReturnValue(null);
});
afterEach(() => open.mockRestore());

test("the app's own links come back into the app, after the call", async () => {
  const received = jest.fn();
  const unsubscribe = links.subscribe(received);
  await links.open('dozezizuvar://invoice/1/details?paymentSuccess=true');
  expect(received).not.toHaveBeenCalled();
  await new Promise((resolve) => setTimeout(resolve));
  expect(received).toHaveBeenCalledWith('dozezizuvar://invoice/1/details?paymentSuccess=true');
  unsubscribe();
  expect(open).not.toHaveBeenCalled();
});

test('web links open apart from the app', async () => {
  await links.open('https://www.veltrum.example/a');
  expect(open).toHaveBeenCalledWith('https://www.veltrum.example/a', '_blank', 'noopener');
});

test('another app takes the screen until the user comes back', async () => {
  await links.open('vipps://pay');
  const dialog = document.querySelector('dialog');
  expect(dialog?.textContent).toContain('vipps://pay');
  dialog?.querySelector('button')?.click();
  expect(document.querySelector('dialog')).toBeNull();
});

test.each([
  ['vipps://pay', true],
  ['unknown://x', false],
  ['javascript:alert(1)', false],
  ['dozezizuvar://inbox', true],
  ['https://a.example', true],
  ['https://a.example/pay?app=vipps', true],
  ['https://a.example/pay?app=unknown', false],
])('can open %s: %s', async (url, expected) => {
  expect(await links.canOpen(url)).toBe(expected);
  if (!expected) await expect(links.open(url)).rejects.toThrow();
});
