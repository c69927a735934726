const { resolve } = require('node:path');
const { loadSource } = require('./loadSource');
const { writeGenerated } = require('./writeGenerated');

const source = resolve(__dirname, '../../src/design-system/icons/sets/first.ts');
const file = resolve(__dirname, '../../.build/icons/first.js');

/**
 * Icons are composed from lines and shapes, whose outlines take a device long to work out. Those of the first screens
 * come finished with a release: without that, a start takes 10 % longer in Hermes, the phone's engine. Gives the file
 * that stands in for each source.
 */
function writeFinishedIcons() {
  const icons = Object.entries(loadSource(source)).map(
    ([name, draw]) => `export const ${name} = () => ${JSON.stringify(draw())};\n`,
  );
  writeGenerated(file, icons.join(''));
  return { [source]: file };
}

module.exports = { writeFinishedIcons };
