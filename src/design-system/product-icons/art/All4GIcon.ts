/*
 * Passes only the letters 4G, so the pin keeps its default colours.
 */
import { pin } from '../masters/pin';

export const All4GIcon = () => pin('4G');
