/** Only the browser flows; an argument chooses those whose name holds it, or the one that looks at a screen. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { runChecks } = await import('./lib/checks.mjs');
const { playFlows } = await import('./lib/playFlows.mjs');
await runChecks({ flows: () => playFlows({ filter: process.argv[2] }) });
