export type { UIIconName } from './iconSets';
export { UIIcon, type UIIconProps, type UIIconSize } from './UIIcon';
