const { resolve } = require('node:path');
const { buildSync } = require('esbuild');
const { writeGenerated } = require('./writeGenerated');

const source = resolve(__dirname, '../../src/design-system/icons/sets/first.ts');
const file = resolve(__dirname, '../../.build/icons/first.js');

/**
 * Icons are composed from lines and shapes, whose outlines take a device long to work out. Those of the first screens
 * come finished with a release. Gives the file that stands in for each source.
 */
function writeFinishedIcons() {
  const { outputFiles } = buildSync({ entryPoints: [source], bundle: true, format: 'cjs', write: false });
  const module = { exports: {} };
  new Function('module', outputFiles[0].text)(module);
  const icons = Object.entries(module.exports).map(
    ([name, draw]) => `export const ${name} = () => ${JSON.stringify(draw())};\n`,
  );
  writeGenerated(file, icons.join(''));
  return { [source]: file };
}

module.exports = { writeFinishedIcons };
