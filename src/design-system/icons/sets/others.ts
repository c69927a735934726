// The icons that only content names, in a browser fetched when first asked for.
export { EyeOffIcon } from '../ui/EyeOffIcon';
export { EyeOpenIcon } from '../ui/EyeOpenIcon';
export { LocationIcon } from '../ui/LocationIcon';
export { PointerIcon } from '../ui/PointerIcon';
