import type { AppStackParams } from '@/framework/navigation/types';
import { flow } from './flow';

/** Each with a text that appears once the screen has loaded its data. */
const screens: [name: keyof AppStackParams, text: string | RegExp][] = [
  ['PersonalOverview', 'Hesko Maks'],
  ['SettingsScreen', 'Logg ut'],
  ['AppSettingsScreen', 'Tema'],
  ['PermissionSettingsScreen', /./],
  ['AboutSettingsScreen', 'Lisenser'],
  ['LicensesScreen', 'babel/core'],
  ['ContactInfoSettingsScreen', 'nora@fjellvikaas.example'],
];

for (const [name, text] of screens)
  flow(
    `accessibility: ${name} in light and dark colours`,
    async ({ checkAccessibility, logIn, openScreen, phone, see }) => {
      await logIn();
      for (const colorScheme of ['light', 'dark'] as const) {
        await phone.set({ colorScheme });
        await openScreen(name, {});
        await see(text);
        await checkAccessibility();
      }
    },
  );

flow('accessibility: a screen that loads long says so while it shows', async (play) => {
  await play.logIn();
  await play.fail({ mobileproductv2getOffers: { delay: 4000 } });
  await play.openScreen('SimCardOfferScreen', { msisdn: '4742130755' });
  const note = play.page.locator('[aria-live]', { hasText: 'Laster...' });
  await note.waitFor({ state: 'attached' });
  await play.page.getByRole('tab', { name: /Faktura/ }).click();
  await note.waitFor({ state: 'detached' });
  await play.page.getByRole('tab', { name: 'Hjem' }).click();
  await play.see('Tvilling-SIM');
  await note.waitFor({ state: 'detached' });
});
