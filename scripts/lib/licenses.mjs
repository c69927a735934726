import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

const table = 'src/screens/settings/licenses/gen/licensesMetadata.json';
const read = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** Registries take "owner/name" and addresses for git as well; the app opens web pages only. */
function webAddressOf({ repository }) {
  const given = (typeof repository === 'string' ? repository : repository?.url) ?? '';
  const address = given
    .replace(/^(github:)?([\w.-]+\/[\w.-]+)$/, 'https://github.com/$2')
    .replace(/^git\+/, '')
    .replace(/^(ssh:\/\/)?git@([^:/]+)[:/]/, 'https://$2/')
    .replace(/^(git|ssh):\/\//, 'https://')
    .replace(/\.git$/, '');
  return /^https?:\/\/\w/.test(address) ? address : undefined;
}

const publisherOf = ({ author }) =>
  (typeof author === 'string' ? author : author?.name)?.replace(/\s*[<(].*$/s, '') || undefined;

const licencesOf = ({ license, licenses }) =>
  [license ?? licenses ?? []]
    .flat()
    .map((entry) => entry.type ?? entry)
    .join(' OR ') || 'Unknown';

/** Lists the open-source packages that the app is built from, each once, in the version that most of it uses. */
export function writeLicences() {
  const folders = Object.entries(read('package-lock.json').packages)
    // What is optional differs from machine to machine, and is never part of the app.
    .filter(([path, { dev, optional }]) => path && !dev && !optional && existsSync(`${path}/package.json`))
    .map(([path]) => path)
    .sort((one, other) => one.length - other.length);
  const packages = new Map();
  for (const folder of folders) {
    const manifest = read(`${folder}/package.json`);
    if (!manifest.private && !packages.has(manifest.name)) packages.set(manifest.name, manifest);
  }
  const records = [...packages.values()].map((manifest) => [
    `${manifest.name}@${manifest.version}`,
    {
      licenses: licencesOf(manifest),
      repository: webAddressOf(manifest),
      publisher: publisherOf(manifest),
    },
  ]);
  records.sort(([one], [other]) => (one < other ? -1 : 1));
  const content = `${JSON.stringify(Object.fromEntries(records), null, 2)}\n`;
  if (existsSync(table) && readFileSync(table, 'utf8') === content) return;
  mkdirSync(dirname(table), { recursive: true });
  writeFileSync(table, content);
}
