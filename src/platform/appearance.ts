import { Appearance } from 'react-native';
import type { ApplyColorScheme } from './types';

export const applyColorScheme: ApplyColorScheme = (scheme, followsSystem) =>
  Appearance.setColorScheme(followsSystem ? 'unspecified' : scheme);
