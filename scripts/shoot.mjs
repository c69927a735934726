/**
 * Takes a picture of a component's gallery examples, or of a page:
 *   node scripts/shoot.mjs Button /tmp/button.png [--width=1500] [--only=dark] [--wait=900]
 *   node scripts/shoot.mjs http://localhost:4800/gallery /tmp/gallery.png [--width=390] [--dark]
 * A component is built by itself, without a server, so that nothing else can break its picture.
 */
import { existsSync, readFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { prepare } from './lib/prepare.mjs';

prepare();
const { build } = await import('esbuild');
const { chromium } = await import('playwright-core');
const { findBrowser } = await import('./lib/findBrowser.mjs');

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    width: { type: 'string' },
    height: { type: 'string', default: '900' },
    wait: { type: 'string', default: '400' },
    dark: { type: 'boolean', default: false },
    only: { type: 'string', default: '' },
  },
});
const [subject, file = '/tmp/shot.png'] = positionals;
if (!subject) throw new Error('Tell the component or the address to show');
const isPage = /^https?:/.test(subject);

async function bundle(component) {
  const { outputFiles } = await build({
    stdin: {
      contents: `
        import { createRoot } from 'react-dom/client';
        import { loadFonts } from '@/design-system/theme/loadFonts';
        import { Examples, lookInAddress } from '@/gallery/Examples';
        import { examples } from '@/gallery/entries/${component}';
        loadFonts().then(() =>
          createRoot(document.getElementById('root')).render(<Examples examples={examples} look={lookInAddress()} />),
        );`,
      loader: 'tsx',
      resolveDir: process.cwd(),
    },
    bundle: true,
    write: false,
    jsx: 'automatic',
    logLevel: 'error',
    resolveExtensions: [
      '.web.tsx',
      '.web.ts',
      '.web.mjs',
      '.web.js',
      '.tsx',
      '.ts',
      '.mjs',
      '.jsx',
      '.js',
      '.json',
    ],
    mainFields: ['browser', 'module', 'main'],
    alias: { 'react-native': 'react-native-web' },
    loader: Object.fromEntries([
      ['.js', 'jsx'],
      ...['png', 'jpg', 'svg', 'webp', 'gif', 'ttf', 'wasm', 'mp4'].map((ending) => [
        `.${ending}`,
        'dataurl',
      ]),
    ]),
    define: {
      __DEV__: 'true',
      global: 'globalThis',
      'process.env.NODE_ENV': '"development"',
      'process.env.EXPO_OS': '"web"',
    },
    banner: { js: 'globalThis.process ??= { env: {} };' },
  });
  return outputFiles[0].text;
}

const page404 = { status: 404, body: '' };
const style = `html, body, #root { height: 100%; margin: 0 } #root, .looks { display: flex }
  iframe { flex: 1; border: 0 }`;
const html = (body) =>
  `<!doctype html><meta charset="utf-8"><link rel="icon" href="data:,"><style>${style}</style>${body}`;
const oneLook = html('<div id="root"></div><script src="/bundle.js"></script>');
/** Each look has a window of its own, in the order of the gallery. */
const chosen = { light: [0], dark: [1] }[values.only] ?? [0, 1, 2, 3];
const frames = chosen.map((look) => `<iframe src="/look?look=${look}"></iframe>`);
const allLooks = html(`<body class="looks">${frames.join('')}`);

const browser = await chromium.launch({
  executablePath: await findBrowser(),
  args: process.getuid?.() === 0 ? ['--no-sandbox'] : [],
});
try {
  const page = await browser.newPage({
    viewport: {
      width: Number(values.width ?? 390 * (isPage ? 1 : chosen.length)),
      height: Number(values.height),
    },
    colorScheme: values.dark ? 'dark' : 'light',
  });
  page.on('pageerror', (error) => console.error(String(error)));
  page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
  if (isPage) {
    // The app takes its colour mode from the simulated device.
    await page.addInitScript(
      (colorScheme) => {
        const device = JSON.parse(localStorage.getItem('device') ?? '{}');
        localStorage.setItem('device', JSON.stringify({ ...device, colorScheme }));
      },
      values.dark ? 'dark' : 'light',
    );
    await page.goto(subject, { waitUntil: 'networkidle' });
  } else {
    const script = await bundle(subject);
    await page.route('**/*', (route) => {
      const { pathname } = new URL(route.request().url());
      if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: allLooks });
      if (pathname === '/look') return route.fulfill({ contentType: 'text/html', body: oneLook });
      if (pathname === '/bundle.js') return route.fulfill({ contentType: 'text/javascript', body: script });
      const asset = `public${pathname}`;
      return route.fulfill(existsSync(asset) ? { body: readFileSync(asset) } : page404);
    });
    await page.goto('http://localhost/');
    await page.waitForTimeout(Number(values.wait));
    // As high as the examples, which scroll inside their windows.
    const heights = page
      .frames()
      .map((frame) =>
        frame.evaluate(() =>
          Math.max(0, ...[...document.querySelectorAll('#root *')].map((element) => element.scrollHeight)),
        ),
      );
    const height = Math.max(...(await Promise.all(heights)));
    await page.setViewportSize({
      width: page.viewportSize().width,
      height: Math.min(Math.max(height, 200), 6000),
    });
    await page.waitForTimeout(200);
  }
  await page.screenshot({ path: file });
} finally {
  await browser.close();
}
