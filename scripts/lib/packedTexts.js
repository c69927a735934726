const { readFileSync } = require('node:fs');
const { resolve } = require('node:path');
const { writeGenerated } = require('./writeGenerated');

const folder = resolve(__dirname, '../../src/core/texts');
const file = resolve(__dirname, '../../.build/builtInTexts.js');

/** JSON text is read several times faster than code. With only Latin-1 characters it takes half the memory. */
const asJsonText = (value) =>
  JSON.stringify(
    JSON.stringify(value).replace(
      /[\u0100-\uffff]/g,
      (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
    ),
  );

/** The table as one list of keys and one of texts for each language, which is read when it is first asked for. */
function packTexts({ languageNames, sourceLanguage, rows }) {
  const lists = Object.keys(languageNames).map((language) => {
    const texts = Object.values(rows).map(({ strings }) => strings[language]?.string);
    return `${JSON.stringify(language)}: ${asJsonText(texts)}`;
  });
  return `export const languageNames = ${JSON.stringify(languageNames)};
export const sourceLanguage = ${JSON.stringify(sourceLanguage)};
const places = new Map(JSON.parse(${asJsonText(Object.keys(rows))}).map((key, place) => [key, place]));
const packed = { ${lists.join(', ')} };
const texts = {};
export const findBuiltInText = (key, language) =>
  (texts[language] ??= JSON.parse(packed[language]))[places.get(key)] ?? undefined;
`;
}

/** Gives the file that stands in for the built-in texts in a release. */
function writePackedTexts() {
  writeGenerated(file, packTexts(JSON.parse(readFileSync(resolve(folder, 'strings.json'), 'utf8'))));
  return { [resolve(folder, 'builtInTexts.ts')]: file };
}

module.exports = { packTexts, writePackedTexts };
