import { cursor, pointers } from '../cursor';

export const CursorIcon = () => cursor(pointers.large);
