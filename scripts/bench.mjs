/** How fast the release form starts and answers, beside an empty page that is built and served the same way. */
import { prepare } from './lib/prepare.mjs';

prepare();
const { buildOperator } = await import('./lib/bundle.mjs');
const { exportForWeb, exportWebApp } = await import('./lib/exportApp.mjs');
const { findBrowser } = await import('./lib/findBrowser.mjs');
const { measure } = await import('./lib/measure.mjs');

const emptyPage = '.build/emptyPage';
await exportForWeb(emptyPage, 'e2e/empty-page');

const browser = await findBrowser();
const { listen } = await buildOperator();
const servers = [];
for (const app of [await exportWebApp(), emptyPage]) servers.push(await listen({ app, port: 0 }));
const [app, empty] = servers.map(({ port }) => `http://localhost:${port}`);
try {
  const { bundle, code, login, start, yardstick, tab, screen, calls, repeated } = await measure(browser, {
    app,
    empty,
  });
  const kB = (bytes) => `${Math.round(bytes / 1000)} kB`;
  const ms = (time) => `${Math.round(time)} ms`;
  const rows = {
    'Start bundle, compressed': `${kB(bundle)}, with the front page ${kB(code)}`,
    'First login to front page': ms(login),
    'Start with a saved session': `${ms(start)}, ${(start / yardstick).toFixed(1)} times an empty page`,
    'Start of an empty page': ms(yardstick),
    'Change of tab': ms(tab),
    'First opening of a screen': ms(screen),
    'Requests per start': `${calls}, sent twice: ${repeated}`,
  };
  for (const [name, figure] of Object.entries(rows)) console.log(`${name.padEnd(28)}${figure}`);
} finally {
  for (const server of servers) server.close();
}
