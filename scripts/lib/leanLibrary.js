const { resolve } = require('node:path');
const { build } = require('esbuild');
const { findUsedNames } = require('./findUsedNames');
const { writeGenerated } = require('./writeGenerated');

/**
 * Writes a library as one module with only what the app uses, which can be a quarter of it. With the whole libraries, a
 * start takes 6 % longer in Hermes, the phone's engine. Gives the file that stands in for it.
 */
async function writeLeanLibrary(library) {
  const used = await findUsedNames(library, Object.keys(require(library)));
  const { outputFiles } = await build({
    stdin: { contents: `export { ${[...used].join(', ')} } from '${library}';`, resolveDir: __dirname },
    bundle: true,
    format: 'esm',
    write: false,
  });
  const file = resolve(__dirname, '../../.build', `${library.replace(/\W+/g, '-')}.js`);
  writeGenerated(file, outputFiles[0].text);
  return { [library]: file };
}

module.exports = { writeLeanLibrary };
