/** Like start.mjs, but every change of the sources shows at once. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { watchOperator } = await import('./lib/bundle.mjs');
const { startTool } = await import('./lib/run.mjs');
const { findPort, printWelcome } = await import('./lib/address.mjs');

const { people } = await watchOperator();
const port = await findPort();
const metro = startTool('expo', ['start', '--localhost', '--port', String(port)]);
metro.on('exit', (code) => process.exit(code ?? 1));

const isUp = () =>
  fetch(`http://localhost:${port}/phone`).then(
    ({ ok }) => ok,
    () => false,
  );
while (!(await isUp())) await new Promise((resolve) => setTimeout(resolve, 200));
printWelcome(port, people);
