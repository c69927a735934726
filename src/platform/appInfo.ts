import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { appVersion } from './appVersion';
import { randomUuid } from './hash';
import type { AppInfo } from './types';

export const appInfo: AppInfo = {
  appVersion,
  buildNumber: Application.nativeBuildVersion ?? '',
  deviceBrand: Device.brand ?? '',
  deviceModel: Device.modelName ?? '',
  deviceName: Device.deviceName ?? '',
  osName: Device.osName ?? '',
  osVersion: Device.osVersion ?? '',
  platformVersion: String(Platform.Version),
  appOwnership: Constants.executionEnvironment,
  launchId: randomUuid(),
};
