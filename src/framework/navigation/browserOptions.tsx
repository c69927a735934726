import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { RouteRecord } from './routeRecord';

/** The phone's stack has a header of its own, and brings modals from below. */
export const browserOptions = (_record: RouteRecord): NativeStackNavigationOptions => ({});
