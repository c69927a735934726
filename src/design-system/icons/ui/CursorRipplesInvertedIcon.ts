/*
 * Hollow counterpart of CursorRipplesIcon, selected by the same 'ripples' key.
 */
import { hollowCursor } from '../cursor';

export const CursorRipplesInvertedIcon = () => hollowCursor('ripples');
