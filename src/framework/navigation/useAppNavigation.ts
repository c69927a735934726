import { useNavigation } from '@react-navigation/native';
import type { AppNavigationProp } from './types';

/** Navigation for what stands on a screen but isn't the screen itself; the names of all routes are known to it. */
export const useAppNavigation = () => useNavigation<AppNavigationProp>();
