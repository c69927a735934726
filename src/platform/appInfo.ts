import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { randomUuid } from './hash';
import type { AppInfo } from './types';

export const appInfo: AppInfo = {
  deviceBrand: Device.brand ?? '',
  deviceModel: Device.modelName ?? '',
  deviceName: Device.deviceName ?? '',
  osVersion: Device.osVersion ?? '',
  platformVersion: String(Platform.Version),
  appOwnership: Constants.executionEnvironment,
  launchId: randomUuid(),
};
