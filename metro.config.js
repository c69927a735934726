const { existsSync, statSync } = require('node:fs');
const { resolve } = require('node:path');
const { pathToFileURL } = require('node:url');
const { getDefaultConfig } = require('expo/metro-config');
const { writeFinishedIcons } = require('./scripts/lib/finishedIcons');
const { writeLeanLibrary } = require('./scripts/lib/leanLibrary');
const { writeUsedOperations } = require('./scripts/lib/usedOperations');

const config = getDefaultConfig(__dirname);
// Code that holds other addresses must not be taken from the cache.
const addresses = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += JSON.stringify(addresses.sort());

// The code of the browser's player for vector animations.
config.resolver.assetExts.push('wasm');

/**
 * Comes with the HTML parser, for uses that the app makes none of. With it, a start takes 5 % longer in Hermes, the
 * phone's engine.
 */
const isUnused = (name, origin) => name === 'domutils' && origin.includes('/node_modules/htmlparser2/');

/** What stands in for modules and files in a release. While the app is developed, hot reload must follow every change. */
async function writeLeanForms() {
  if (process.env.NODE_ENV !== 'production') return { modules: {}, files: {} };
  const modules = await Promise.all([
    writeUsedOperations(),
    ...['zod/mini', '@noble/hashes/sha2.js'].map(writeLeanLibrary),
  ]);
  return { modules: Object.assign({}, ...modules), files: writeFinishedIcons() };
}

const resolveWith = (lean) => (context, name, platform) => {
  const { originModulePath: origin } = context;
  if (isUnused(name, origin)) return { type: 'empty' };
  // Libraries may use other parts of a module than the app does.
  if (lean.modules[name] && !origin.includes('/node_modules/'))
    return { type: 'sourceFile', filePath: lean.modules[name] };
  const found = context.resolveRequest(context, name, platform);
  return lean.files[found.filePath] ? { ...found, filePath: lean.files[found.filePath] } : found;
};

const operatorFile = resolve(__dirname, '.build/operator.mjs');

/** The local operator as it was built last. */
const loadOperator = () => import(`${pathToFileURL(operatorFile)}?${statSync(operatorFile).mtimeMs}`);

// With the operator in front of Metro, app, phone page and login share one origin, hot reload included.
config.server.enhanceMiddleware = (metro) => async (request, response, next) => {
  try {
    const isAnswered = existsSync(operatorFile) && (await (await loadOperator()).operator(request, response));
    if (!isAnswered) metro(request, response, next);
  } catch (error) {
    next(error);
  }
};

module.exports = writeLeanForms().then((lean) => {
  config.resolver.resolveRequest = resolveWith(lean);
  return config;
});
