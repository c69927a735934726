/*
 * Gives the pin three characters, 4G+, and no colours of its own.
 */
import { pin } from '../masters/pin';

export const All4GPlussIcon = () => pin('4G+');
