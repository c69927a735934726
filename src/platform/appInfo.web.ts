import { randomUuid } from './hash';
import type { AppInfo } from './types';

export const appInfo: AppInfo = {
  deviceBrand: 'Google',
  deviceModel: 'Pixel 9',
  deviceName: 'Pixel 9',
  osVersion: '16',
  platformVersion: '36',
  appOwnership: undefined,
  launchId: randomUuid(),
};
