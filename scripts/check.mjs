/** Everything that needs no browser: format, lint, types and tests. Arguments choose the test files. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { quickChecks, runChecks } = await import('./lib/checks.mjs');
await runChecks(quickChecks(process.argv.slice(2)));
