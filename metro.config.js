const { existsSync, statSync } = require('node:fs');
const { resolve } = require('node:path');
const { pathToFileURL } = require('node:url');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.transformerPath = resolve(__dirname, 'scripts/lib/transformWorker.js');

// The code of the browser's player for vector animations.
config.resolver.assetExts.push('wasm');

// The decoders' library brings its messages in fifty languages along; the app shows none of them.
config.resolver.resolveRequest = (context, name, platform) =>
  name.endsWith('/locales/index.js') && context.originModulePath.includes('/zod/')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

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
