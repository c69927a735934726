/*
 * Turns the right-pointing base shape by 270 degrees to point up.
 */
import { line, turn } from '../draw';
import { chevrons } from '../laterShapes';

export const ChevronsUpIcon = () => line(turn(chevrons, 270));
