import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { RouteRecord } from './routeRecord';

/** A phone draws header, large title and modals by itself. */
export const browserOptions = (_record: RouteRecord): NativeStackNavigationOptions => ({});
