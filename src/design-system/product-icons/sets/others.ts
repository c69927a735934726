// The pictures that only content and product texts name.
export { DuviravaIcon } from '../art/DuviravaIcon';
