/** Builds the app where that is due, and serves it with the local operator behind it. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { buildOperator } = await import('./lib/bundle.mjs');
const { exportWebApp } = await import('./lib/exportApp.mjs');
const { findPort, printWelcome } = await import('./lib/address.mjs');

const notice = setTimeout(() => console.log('Building the app …'), 500);
try {
  const [{ listen, people }, app] = await Promise.all([buildOperator(), exportWebApp()]);
  const { port } = await listen({ app, port: await findPort() });
  printWelcome(port, people);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exitCode = 1;
} finally {
  clearTimeout(notice);
}
