/** Only the browser flows; an argument chooses those whose name holds it. */
import { installPackages } from './lib/install.mjs';

process.chdir(new URL('..', import.meta.url).pathname);
installPackages();
const { runChecks } = await import('./lib/checks.mjs');
const { playFlows } = await import('./lib/playFlows.mjs');
await runChecks({ flows: () => playFlows(process.argv[2]) });
