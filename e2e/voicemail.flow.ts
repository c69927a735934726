import assert from 'node:assert/strict';
import { flow } from './flow';

flow('voicemail: a setting lasts, and a PIN that is too easy can be corrected', async (play) => {
  const { field, logIn, openScreen, page, press, see } = play;
  await logIn('Nora');
  await openScreen('VoiceMailSettingsScreen', { msisdn: '4742130755' });
  const support = page.getByRole('switch', { name: /Opplesing av støttemeny/ });
  const saved = page.waitForResponse((response) => response.request().method() === 'PUT');
  await support.click();
  await saved;
  await page.reload();
  await support.and(page.locator('[aria-checked=false]')).waitFor();

  await openScreen('ChangeVoiceMailPinCodeScreen', { msisdn: '4742130755' });
  await field('Ny Kusvo PIN-kode').fill('1111');
  await press('Lagre');
  await see('PIN-koden er for lett å gjette');
  await field('Ny Kusvo PIN-kode').fill('4826');
  await press('Lagre');
  await see('PIN-kode for Kusvo endret');
  const stored = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  // A longer number, such as a time, may hold the same digits.
  assert.doesNotMatch(stored, /(?<!\d)4826(?!\d)/);
});
