import { buildFlows, buildOperator } from './bundle.mjs';
import { exportWebApp } from './exportApp.mjs';
import { findLightBrowser } from './findBrowser.mjs';

/**
 * Plays the browser flows that `filter` chooses against a local operator of their own. The app is built at once, but
 * the flows wait until the promise `startAfter` is settled.
 */
export async function playFlows({ filter, startAfter }) {
  const [browser, { runFlows }, { listen }, app] = await Promise.all([
    findLightBrowser(),
    buildFlows(),
    buildOperator(),
    exportWebApp(),
  ]);
  await startAfter;
  const server = await listen({ app, port: 0 });
  try {
    return await runFlows({ browser, filter, origin: `http://localhost:${server.port}` });
  } finally {
    server.close();
  }
}
