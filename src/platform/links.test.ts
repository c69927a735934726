import { links } from './links';
import { device } from './simulated-phone/device';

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
  const tab = { opener: window };
  open.mockReturnValue(tab);
  await links.open('https://www.veltrum.example/a');
  expect(open.mock.calls).toEqual([['https://www.veltrum.example/a', '_blank']]);
  expect(tab.opener).toBeNull();
  expect(document.querySelector('dialog')).toBeNull();
});

test('a web link that the browser blocks opens with one more press', async () => {
  await links.open('https://www.veltrum.example/a');
  expect(open).toHaveBeenCalledTimes(1);
  [...document.querySelectorAll('dialog button')].at(-1)?.dispatchEvent(new MouseEvent('click'));
  expect(open).toHaveBeenCalledTimes(2);
  expect(open).toHaveBeenLastCalledWith('https://www.veltrum.example/a', '_blank', 'noopener');
  expect(document.querySelector('dialog')).toBeNull();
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
