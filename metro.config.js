const { existsSync, statSync } = require('node:fs');
const { resolve } = require('node:path');
const { pathToFileURL } = require('node:url');
const { getDefaultConfig } = require('expo/metro-config');
const { writeUsedOperations } = require('./scripts/lib/usedOperations');

const config = getDefaultConfig(__dirname);
config.transformerPath = resolve(__dirname, 'scripts/lib/transformWorker.js');

// The code of the browser's player for vector animations.
config.resolver.assetExts.push('wasm');

// What libraries bring along for uses that the app makes none of.
const unused = {
  zod: /\/(locales\/index|compile|to-json-schema|json-schema-(processors|generator))\.js$/,
  htmlparser2: /^domutils$/,
};
const usedOperations = writeUsedOperations();
config.resolver.resolveRequest = (context, name, platform) => {
  const isUnused = Object.entries(unused).some(
    ([library, files]) => files.test(name) && context.originModulePath.includes(`/node_modules/${library}/`),
  );
  if (isUnused) return { type: 'empty' };
  // Hot reload must find an operation that comes into use meanwhile; a release knows them all.
  if (!context.dev && usedOperations[name]) return { type: 'sourceFile', filePath: usedOperations[name] };
  return context.resolveRequest(context, name, platform);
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
