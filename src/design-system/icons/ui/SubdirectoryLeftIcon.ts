/*
 * Strokes a line down, then left to an arrow tip at 10,22.
 */
import { line } from '../draw';

export const SubdirectoryLeftIcon = () => line('M23 6V22H10M14 18L10 22L14 26');
