/** Everything that needs no browser: format, lint, types and tests. Arguments name the folders whose tests run. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { quickChecks, runChecks } = await import('./lib/checks.mjs');
await runChecks(quickChecks(process.argv.slice(2)));
