import { cursor, pointers, rays } from '../cursor';

export const CursorRaysIcon = () => cursor(pointers.small, rays());
