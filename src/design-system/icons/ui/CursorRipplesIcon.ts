/*
 * Selects the 'ripples' variant; the drawing itself lives in the builder.
 */
import { cursor } from '../cursor';

export const CursorRipplesIcon = () => cursor('ripples');
