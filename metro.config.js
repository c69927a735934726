const { existsSync, statSync } = require('node:fs');
const { resolve } = require('node:path');
const { pathToFileURL } = require('node:url');
const { getDefaultConfig } = require('expo/metro-config');
const { writeFinishedIcons } = require('./scripts/lib/finishedIcons');
const { writeLeanZod } = require('./scripts/lib/leanZod');
const { writePackedTexts } = require('./scripts/lib/packedTexts');
const { writeUsedOperations } = require('./scripts/lib/usedOperations');

const config = getDefaultConfig(__dirname);
// Code that holds other addresses must not be taken from the cache.
const addresses = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += JSON.stringify(addresses.sort());

// The code of the browser's player for vector animations.
config.resolver.assetExts.push('wasm');

// What libraries bring along for uses that the app makes none of.
const unused = {
  htmlparser2: /^domutils$/,
};
const unusedInBrowsers = { ...unused, '@react-navigation/elements': /\/HeaderSearchBar\.js$/ };
const leanModules = { ...writeUsedOperations(), ...writeLeanZod() };
const leanFiles = { ...writeFinishedIcons(), ...writePackedTexts() };
config.resolver.resolveRequest = (context, name, platform) => {
  const isUnused = Object.entries(platform === 'web' ? unusedInBrowsers : unused).some(
    ([library, files]) => files.test(name) && context.originModulePath.includes(`/node_modules/${library}/`),
  );
  if (isUnused) return { type: 'empty' };
  // Hot reload must follow every change; a release is made from what there is.
  if (context.dev) return context.resolveRequest(context, name, platform);
  if (leanModules[name]) return { type: 'sourceFile', filePath: leanModules[name] };
  const found = context.resolveRequest(context, name, platform);
  return leanFiles[found.filePath] ? { ...found, filePath: leanFiles[found.filePath] } : found;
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

module.exports = config;
