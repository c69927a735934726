export type { UIIconName } from './iconSets';
export { UIIcon, type UIIconProps, type UIIconSize, uiIconSizes } from './UIIcon';
