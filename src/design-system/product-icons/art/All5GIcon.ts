/*
 * Letters the shared pin 5G, with no colours passed.
 */
import { pin } from '../masters/pin';

export const All5GIcon = () => pin('5G');
