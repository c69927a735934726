import type { Role, ViewProps } from 'react-native';

/** Makes a box that lies in a pressable one the element that a screen reader names and presses. */
export const announcedAs = (role: Role): Partial<ViewProps> => ({ accessible: true, role });
