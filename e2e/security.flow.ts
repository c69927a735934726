import assert from 'node:assert/strict';
import { flow } from './flow';

const products = '/security-subscriptions/v1/products';

flow(
  'security package: ordered once, delivered, and cancelled again',
  async ({ acceptTerms, button, logIn, open, page, press, see, watchChanges }) => {
    await logIn('Sander Lyngmoen');
    const orders = watchChanges(products);
    await open('/security');
    await press('Bestill NUVEL 49,-/md.');
    await press('Fortsett');
    await see('49,- i 3 måneder. Ordinær pris 129,-');
    assert.ok(await button('Bekreft kjøp').isDisabled());
    await acceptTerms();
    await press('Bekreft kjøp', 2);
    await see(/Vi har nå mottatt bestillingen/);
    // The first request only validates the order, the second places it.
    assert.equal(orders.length, 2);
    await press('Fortsett');
    await see('Bestiller...');

    const isDelivered = async () => {
      const [response] = await Promise.all([
        page.waitForResponse((candidate) => new URL(candidate.url()).pathname.endsWith(products)),
        page.reload(),
      ]);
      const [held] = await response.json();
      return !held.subscriptionProduct.pendingOrder;
    };
    while (!(await isDelivered()));
    await see(/^Velkommen til NUVEL/);
    await see('Husk å slå på VPN');

    await press('Si opp NUVEL');
    await see('Hvis du sier opp NUVEL, mister du:');
    await press('Si opp NUVEL', 2);
    await see('NUVEL er sagt opp');
    await press('Lukk');
    await see('Bestill NUVEL 49,-/md.');
  },
);

flow(
  'VPN: location refused at first, then set up, switched on, and off by removing the network',
  async ({ logIn, open, page, press, see }) => {
    await logIn('Tuva Myrvangseter');
    await open('/security');
    await press('Sikkerhetstjenester');
    await press('Husk å slå på VPN');
    await see('Om VPN');
    await press('Kom i gang');
    await press('Avslå');
    await see('VPN fungerer ikke uten tilgang til posisjon');
    await press('Gi tilgang til posisjon');
    await see('Tillat stedstjenester');
    await press('Gi tilgang til posisjon');
    await see('VPN er klar til bruk');
    await press('Lukk');
    await see('Nåværende nettverk');
    await see('Hjemme');
    await page.getByRole('switch', { name: 'VPN' }).click();
    await see(/^Aktiv økt/);
    await page.getByRole('button', { name: 'Hjemme' }).click();
    await press('Fjern');
    await see('Ingen aktiv økt');
  },
  { permissionAnswer: 'granted' },
);

flow(
  'VPN: at the limit of devices, removing one makes room',
  async ({ logIn, openScreen, page, press, see }) => {
    await logIn('Ingrid Myrvangseter');
    await openScreen('NuvelWifiPlusSetupScreen', undefined);
    await press('Kom i gang');
    await see(/på 4 av 4 enheter/);
    await page.getByRole('button', { name: 'Fjern' }).first().click();
    await page.locator('dialog').getByRole('button', { name: 'Fjern' }).click();
    await see(/på 3 av 4 enheter/);
    await page.goBack();
    await press('Kom i gang');
    await see('VPN er klar til bruk');
  },
  { permissions: { location: 'granted' } },
);

flow(
  'business network security: what a number has, its messages, and another number',
  async ({ logIn, open, page, press, see }) => {
    await logIn('Amina Haugslien');
    await open('/security');
    await see('SMS på');
    await see('Nåværende streak');
    await press('RadirOduz');
    await see('Trusler blokkert av RadirOduz i går');
    await page.getByRole('switch', { name: 'SMS-varsling på' }).click();
    await see('SMS-varsling av');
    await page.goBack();
    await see('SMS av');
    await press('441 80 230');
    await page.getByRole('radio', { name: /441 80 240/ }).click();
    await page.keyboard.press('Escape');
    await see('Bedrift Fri');
  },
);

flow('network protection: another level for a family member', async ({ logIn, open, page, press, see }) => {
  await logIn();
  await open('/security/aktiver-tavrel');
  await see('Inkl. Tavrel+');
  await press('Jonas Fjellvikås');
  // The other numbers are locked for a moment too, while their prices are read again.
  const levels = page.getByRole('radiogroup', { name: 'Jonas Fjellvikås' });
  const none = levels.getByRole('radio', { name: /^Ingen Tavrel/ });
  await none.click();
  await levels.locator('[role=radio][aria-checked=true][aria-disabled=true]').waitFor();
  await levels.locator('[role=radio][aria-disabled=true]').first().waitFor({ state: 'detached' });
  assert.equal(await none.getAttribute('aria-checked'), 'true');
});
