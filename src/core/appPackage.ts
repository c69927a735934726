import { appVersion } from '@/platform/appVersion';

/** The app's version as the service API and the login's scope record know it. */
export const AppPackageInfo = { name: 'src', version: appVersion } as const;

/** Build details that the app shows, and sends to the shop. */
export const AppPackageManifest = {
  version: AppPackageInfo.version,
  dependencies: { '@dudorozivizudevizuvu/rdk-kvadra-mobile': '^2.20.10' },
} as const;
