/*
 * A half turn makes the shared right-pointing chevrons point left.
 */
import { line, turn } from '../draw';
import { chevrons } from '../laterShapes';

export const ChevronsLeftIcon = () => line(turn(chevrons, 180));
