import { buildFlows, buildOperator } from './bundle.mjs';
import { exportWebApp } from './exportApp.mjs';
import { findBrowser } from './findBrowser.mjs';

/** Plays the browser flows whose name or file holds `filter` against a fresh local operator. */
export async function playFlows(filter) {
  const browser = findBrowser();
  const [{ runFlows }, { listen }, app] = await Promise.all([buildFlows(), buildOperator(), exportWebApp()]);
  const server = await listen({ app, port: 0 });
  try {
    return await runFlows({ browser, filter, origin: `http://localhost:${server.port}` });
  } finally {
    server.close();
  }
}
