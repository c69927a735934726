import { currentLanguage$ } from '@/core/texts/getString';
import { canBePreInstalled, getPortingSimInfo } from './getPortingSimInfo';

beforeAll(() => currentLanguage$.set('en'));

test.each<[isESim: boolean, status: string | undefined, title: string, isDated: boolean]>([
  [false, undefined, 'Porting day & time', true],
  [false, 'ALLOCATED', 'Porting day & time', true],
  [true, 'ALLOCATED', 'Pre-install eSIM?', false],
  [true, 'RELEASED', 'Pre-install eSIM?', false],
  [true, 'DELETED', 'eSim deleted', true],
  [true, 'DISABLED', 'eSim disabled', true],
  [true, 'ENABLED', 'eSim enabled', true],
  [true, 'INSTALLED', 'Porting day & time', true],
  [true, undefined, 'Porting day & time', true],
])('a moving number with eSIM %s that is %s reads "%s"', (isESim, status, title, isDated) => {
  const info = getPortingSimInfo(isESim, status, 'May 4', '10.00');
  expect(info.title).toBe(title);
  expect(info.htmlText.includes('<b>May 4</b> at <b>10.00</b>.')).toBe(isDated);
  expect(Boolean(info.disclaimerText)).toBe(status === 'DISABLED');
  expect(canBePreInstalled(isESim, status)).toBe(title === 'Pre-install eSIM?');
});

test('a date without its time is left out', () => {
  expect(getPortingSimInfo(false, undefined, 'May 4').htmlText).toMatch(/^If your SIM/);
  expect(getPortingSimInfo(true, 'INSTALLED', 'May 4').htmlText).toBe('Schedule is unavailable');
});
