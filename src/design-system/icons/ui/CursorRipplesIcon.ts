import { cursor, pointers, ripples } from '../cursor';

export const CursorRipplesIcon = () => cursor(pointers.small, ripples());
