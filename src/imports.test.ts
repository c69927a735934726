import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.tsx?$/.test(name))
  .filter((name) => !/\.test\.tsx?$|\/testing\/|^gallery/.test(name));
const importOf = /(?:from |import\(|import )'(@\/|\.{1,2}\/)([^']+)'/g;

/** Each as "importer -> imported", from `src`. */
const imports = files.flatMap((file) =>
  Array.from(
    readFileSync(join('src', file), 'utf8').matchAll(importOf),
    ([, start = '', path = '']) =>
      `${file} -> ${join(start === '@/' ? '' : dirname(file), start === '@/' ? path : start + path)}`,
  ),
);

// To fix one, hand the importer what it needs, or move what others need too to a folder that they may import.
test.each([
  ['the platform imports no other folder', /^platform.* -> (?!platform)/],
  ['the service API imports only the platform', /^api-client.* -> (?!api-client|platform)/],
  ['the core imports only these two', /^core.* -> (?!core|api-client|platform)/],
  ['the framework knows nothing of the login', /^(design-system|framework).* -> access/],
  [
    'only the app and the navigator import screens',
    /^(?!app|screens|framework\/navigation\/screens).* -> screens\/(?!later|[^/]+\/routes$)/,
  ],
  [
    'only `checkNone` gives the words for "none"',
    /^(?!screens\/shared\/reading\/checkNone).* -> core\/texts\/sayNone$/,
  ],
  ['what all areas share imports none of them', /^screens\/shared.* -> screens\/(?!shared)/],
  [
    'an area takes from another only its `model`',
    /^screens\/([^/]+)\/.* -> screens\/(?!\1\/|shared\/|[^/]+\/model\/)/,
  ],
])('%s', (_, forbidden) => expect(imports.filter((each) => forbidden.test(each))).toEqual([]));
