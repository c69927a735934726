import { appVersion } from './appVersion';
import { randomUuid } from './hash';
import type { AppInfo } from './types';

export const appInfo: AppInfo = {
  appVersion,
  buildNumber: '1',
  deviceBrand: 'Google',
  deviceModel: 'Pixel 9',
  deviceName: 'Pixel 9',
  osName: 'Android',
  osVersion: '16',
  platformVersion: '36',
  appOwnership: undefined,
  launchId: randomUuid(),
};
