import type { Role, ViewProps } from 'react-native';

/** In a browser the pressable around it is named by all it holds; a <button> within would swallow presses. */
export const announcedAs = (role: Role): Partial<ViewProps> =>
  role === 'button' || role === 'link' ? {} : { role };
