import { flow } from './flow';

const testConfig = btoa(
  JSON.stringify({ devMode: true, featureFlagOnlyDevMode: false, backends: [], featureFlags: [] }),
);

flow('developer mode: a feature goes and comes back, and so do the tools', async (play) => {
  const { logIn, open, page, press, see, seeNoMore } = play;
  await logIn('Arne');
  const tv = page.getByRole('button', { name: 'TV', exact: true });
  await tv.waitFor();
  await open(`/testconfig/${testConfig}`);
  await press(/^Install/);
  await play.openScreen('FeatureFlagScreen', undefined);
  await press('Show TV tab on frontPage');
  await see('reset');
  await open();
  await see('Internett');
  await tv.waitFor({ state: 'detached' });
  await play.openScreen('SettingsScreen', undefined);
  await press('Forget test config');
  await press('Confirm');
  await seeNoMore('Feature Flags');
});
