/*
 * The outline stops at (17, 26) and (28, 15), leaving the corner free for the plus.
 */
import { line } from '../draw';

export const FolderAddIcon = () =>
  line('M17 26H6A2 2 0 0 1 4 24V8A2 2 0 0 1 6 6H12.6L15.2 9.3H26A2 2 0 0 1 28 11.3V15M23 16V26M18 21H28');
