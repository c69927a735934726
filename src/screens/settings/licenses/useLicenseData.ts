import { getString } from '@/core/texts/getString';
import licensesMetadata from './gen/licensesMetadata.json';

interface LicenseRecord {
  licenses: string;
  repository?: string;
  publisher?: string;
}

export interface LicenseRow extends LicenseRecord {
  name: string;
  version: string;
}

/** "@babel/core@7.1.0" shows as "babel/core" and "7.1.0". */
export function getNameVersion(key: string): [name: string, version: string] {
  const [version, name] = key.split('@').reverse();
  const unknown = getString('generic_unknown');
  return version === undefined || name === undefined ? [unknown, unknown] : [name, version];
}

export const useLicenseData = (): LicenseRow[] =>
  Object.entries<LicenseRecord>(licensesMetadata).map(([key, { licenses, repository, publisher }]) => {
    const [name, version] = getNameVersion(key);
    return { name, version, licenses, publisher, repository };
  });
