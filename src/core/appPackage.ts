import { appVersion } from '@/platform/appVersion';

/** The app's version as the service API and the login's scope record know it. */
export const AppPackageInfo = { name: 'src', version: appVersion } as const;

/** What the app shows, and tells the shop, of what it was built from. */
export const AppPackageManifest = {
  version: AppPackageInfo.version,
  dependencies: { '@dudorozivizudevizuvu/rdk-kvadra-mobile': '^2.20.10' },
} as const;
