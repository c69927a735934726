/*
 * Selects the 'rays' variant of the builder that CursorIcon uses.
 */
import { cursor } from '../cursor';

export const CursorRaysIcon = () => cursor('rays');
