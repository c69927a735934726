/*
 * Splits chase at each M, so cut gets every subpath separately; no match cuts nothing.
 */
import { cut, disc } from '../draw';
import { chase } from '../shapes';

export const PendingCircleFlatIcon = () => cut(disc(16, 16, 13), ...(chase(7, 2.45).match(/M[^M]+/g) ?? []));
