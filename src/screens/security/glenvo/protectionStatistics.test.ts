import { currentLanguage$ } from '@/core/texts/getString';
import { getMillRoundedText, getVeltrumZarezurerLocale } from './protectionStatistics';

test('statistics are requested in English only when the app is in English', () => {
  currentLanguage$.set('en');
  expect(getVeltrumZarezurerLocale()).toBe('en-GB');
  currentLanguage$.set('nb');
  expect(getVeltrumZarezurerLocale()).toBeUndefined();
  expect(getMillRoundedText('1.2', 'mill')).toBe('1.2 mill');
  expect(getMillRoundedText(950)).toBe('950');
});
