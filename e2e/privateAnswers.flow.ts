import assert from 'node:assert/strict';
import type { AppStackParams } from '@/framework/navigation/types';
import { flow, type Play } from './flow';
import { moveToScreen } from './openScreen';

/** Opens a screen, and waits for the answer that holds the secret. */
async function read<Name extends keyof AppStackParams>(
  { page }: Play,
  answer: RegExp,
  name: Name,
  params: AppStackParams[Name],
) {
  const response = page.waitForResponse((one) => answer.test(new URL(one.url()).pathname));
  await moveToScreen(page, name, params);
  await (await response).finished();
}

async function findSaved({ page }: Play, secrets: readonly string[]) {
  // Once this screen's answer is saved, the earlier answers would be saved too.
  await moveToScreen(page, 'CountryPickerScreen', { msisdn: '4742130755' });
  await page.waitForFunction(() => JSON.stringify({ ...localStorage }).includes('countries/v1'));
  const saved = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  return secrets.filter((secret) => saved.includes(secret));
}

flow('codes, bills and calls never lie in the browser’s storage', async (play) => {
  const msisdn = '4742130755';
  const esim = { msisdn: '4742130758', iccId: '89479900000042130758' };
  await play.logIn('Nora');
  await read(play, /puk-codes/, 'SimCardOverviewScreen', { msisdn, simMsisdn: msisdn, iccId: '' });
  await play.see('73448845');
  await read(play, /\/pin$/, 'VoiceMailSettingsScreen', { msisdn });
  await read(play, /\/url$/, 'MobileInvoiceDetails', { invoiceId: '410200318' });
  await read(play, /proof-of-insurance/, 'HandsetInsuranceDetailsScreen', {
    imei: '000000000004213',
    insuranceId: '81001',
  });
  await play.press('Se forsikringsbevis');
  await play.see('Nora Fjellvikås');
  const calls = { msisdn, trafficType: 'TALK', areaZone: 'NATIONAL' } as const;
  await read(play, /unbilled\/events/, 'UsageEventsScreen', calls);
  await play.see('490 18 822');
  await read(play, /\/esim\//, 'ESimActivationScreen', { ...esim, type: 'qr' });
  const secrets = ['73448845', '"1937"', 'web/faktura', 'Forsikringsbevis', '49018822', 'LPA:1'];
  assert.deepEqual(await findSaved(play, secrets), []);
});

flow('leaks and loans never lie in the browser’s storage', async (play) => {
  await play.logIn('Ingrid');
  await read(play, /leaks/, 'LukamoNewBreachesOverviewScreen', undefined);
  await play.see('strikkeboden.example');
  await read(play, /debt$/, 'DossmarOverviewScreen', undefined);
  await play.press('Kjøpefest Kreditt');
  await play.see(/10 000/);
  assert.deepEqual(await findSaved(play, ['strikkeboden', 'Kjøpefest']), []);
});

/** The birth dates in an answer, but for the customer's own. */
function findBirthDates(answer: unknown, self: string): string[] {
  if (typeof answer !== 'object' || answer === null) return [];
  const { firstName, birthDate } = answer as { firstName?: string; birthDate?: string };
  const inside = Object.values(answer).flatMap((value) => findBirthDates(value, self));
  return birthDate && firstName !== self ? [birthDate.slice(0, 10), ...inside] : inside;
}

flow('birth dates of a family’s other members never lie in the browser’s storage', async (play) => {
  const secrets = new Set<string>();
  play.page.on('response', async (response) => {
    if (!response.headers()['content-type']?.includes('json')) return;
    const answer: unknown = await response.json().catch(() => undefined);
    for (const date of findBirthDates(answer, 'Nora')) secrets.add(date);
  });
  await play.logIn('Nora');
  for (const name of ['Family', 'UserSelectionScreen'] as const) {
    await moveToScreen(play.page, name, name === 'Family' ? undefined : {});
    await play.see(/Emil/);
  }
  assert.equal(secrets.size, 2);
  assert.deepEqual(await findSaved(play, [...secrets]), []);
});
