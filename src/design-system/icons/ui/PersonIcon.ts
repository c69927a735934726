/*
 * Exposes the shared person shape unchanged as an icon.
 */
import { person } from '../shapes';

export const PersonIcon = () => person();
