/*
 * Strokes the shared folder, fitted to the bounds 3, 5, 29, 27.
 */
import { line } from '../draw';
import { folder } from '../laterShapes';

export const FolderIcon = () => line(folder(3, 5, 29, 27));
