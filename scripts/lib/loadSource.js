const { resolve } = require('node:path');
const { buildSync } = require('esbuild');

/** Runs a source of the app in Node, with all that it imports, and gives its exports. */
function loadSource(path) {
  const entryPoints = [resolve(__dirname, '../..', path)];
  const { outputFiles } = buildSync({ entryPoints, bundle: true, format: 'cjs', write: false });
  const module = { exports: {} };
  new Function('module', outputFiles[0].text)(module);
  return module.exports;
}

module.exports = { loadSource };
