import { flow } from './flow';
import { pay } from './pay';

flow(
  'from area to area: data and a new plan show on the front page without a pull, also in another tab of the browser',
  async ({ acceptTerms, logIn, page, press, see }) => {
    await logIn('Solveig Lundemo');
    await see('26 GB gjenstår');
    const otherTab = await page.context().newPage();
    await otherTab.goto('/');
    await otherTab.getByText('26 GB gjenstår').waitFor();
    await page.bringToFront();
    await page.getByText('Kjøp data').filter({ visible: true }).first().click();
    await press('Bestill for 79,-');
    await press('Fortsett');
    await acceptTerms();
    await press('Bekreft kjøp');
    await see('Bestilling fullført');
    await press('Fortsett');
    await see('27 GB gjenstår');
    await otherTab.getByText('27 GB gjenstår').waitFor();

    await page.getByText('Skedra 15 GB').filter({ visible: true }).first().click();
    await press('Bytt abonnement');
    await press('Velg');
    await press('Fortsett');
    await acceptTerms();
    await press('Bekreft kjøp');
    await see(/Du får en ordrebekreftelse/);
    await press('Fortsett');
    await see('Skedra 30 GB');
    await otherTab.getByText('Skedra 30 GB').first().waitFor();
  },
);

flow(
  'from area to area: a top-up from the front page is paid, and the new balance shows there',
  async (play) => {
    const { acceptTerms, logIn, press, see } = play;
    await logIn('Sander Lyngmoen');
    await see('143,50');
    await press('Fyll på');
    await press('Fortsett');
    await acceptTerms();
    await pay(play, 'Betal med Vipps', 'Betal');
    await see('Betaling vellykket');
    await press('Fortsett');
    await see('343,50');
  },
);
