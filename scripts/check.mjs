/** Everything that needs no browser: format, lint, types and tests. Arguments choose the test files. */
import { installPackages } from './lib/install.mjs';

process.chdir(new URL('..', import.meta.url).pathname);
installPackages();
const { quickChecks, runChecks } = await import('./lib/checks.mjs');
await runChecks(quickChecks(process.argv.slice(2)));
