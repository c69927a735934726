/** All checks and the browser flows; with `--phone` the phone's bundle has to build too. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { quickChecks, runChecks, tool } = await import('./lib/checks.mjs');
const { playFlows } = await import('./lib/playFlows.mjs');

const checks = quickChecks();
if (process.argv.includes('--phone')) {
  const exportPhone = ['export', '-p', 'android', '--output-dir', '.build/android'];
  checks.phone = () => tool('expo', exportPhone, { CI: '1' });
}
const running = Object.entries(checks).map(([name, check]) => [name, check()]);
// Flows may time out on a busy machine, so they start after the other checks.
const startAfter = Promise.allSettled(running.map(([, result]) => result));

await runChecks({
  ...Object.fromEntries(running.map(([name, result]) => [name, () => result])),
  flows: () => playFlows({ startAfter }),
});
