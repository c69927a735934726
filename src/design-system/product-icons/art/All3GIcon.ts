/*
 * Letters the shared pin 3G and leaves the colours to the master.
 */
import { pin } from '../masters/pin';

export const All3GIcon = () => pin('3G');
