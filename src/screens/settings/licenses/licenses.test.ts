import licensesMetadata from './gen/licensesMetadata.json';
import { getNameVersion, useLicenseData } from './useLicenseData';

test.each([
  ['react@19.2.3', 'react', '19.2.3'],
  ['@babel/core@7.1.0-rc.1', 'babel/core', '7.1.0-rc.1'],
  ['react', 'Unknown', 'Unknown'],
])('%s is %s in version %s', (key, name, version) => expect(getNameVersion(key)).toEqual([name, version]));

test('lists each package once, in order, and links to web pages only', () => {
  const keys = Object.keys(licensesMetadata);
  expect(keys).toEqual([...keys].sort());
  const rows = useLicenseData();
  expect(new Set(rows.map(({ name }) => name)).size).toBe(rows.length);
  expect(rows.find(({ name }) => name === 'react')).toMatchObject({ licenses: 'MIT' });
  for (const { repository = 'https://' } of rows) expect(repository).toMatch(/^https?:\/\//);
});
