// The pictures that only content and product texts name.
export { All3GIcon } from '../art/All3GIcon';
export { All4GIcon } from '../art/All4GIcon';
export { All5GIcon } from '../art/All5GIcon';
export { DrevelBasisIcon } from '../art/DrevelBasisIcon';
export { DrevelMaksIcon } from '../art/DrevelMaksIcon';
export { DrevelStandardIcon } from '../art/DrevelStandardIcon';
export { DuviravaIcon } from '../art/DuviravaIcon';
export { FallbackCoverageIcon } from '../art/FallbackCoverageIcon';
export { HeadphonesIcon } from '../art/HeadphonesIcon';
export { KundeserviceIcon } from '../art/KundeserviceIcon';
