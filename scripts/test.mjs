/** All checks and the browser flows; with `--phone` the phone's bundle has to build too. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { quickChecks, runChecks, tool } = await import('./lib/checks.mjs');
const { playFlows } = await import('./lib/playFlows.mjs');
const phone = () => tool('expo', ['export', '-p', 'android', '--output-dir', '.build/android'], { CI: '1' });

await runChecks({
  ...quickChecks(),
  flows: () => playFlows(),
  ...(process.argv.includes('--phone') && { phone }),
});
