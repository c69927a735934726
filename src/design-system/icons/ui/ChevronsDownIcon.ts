/*
 * Turns the right-pointing base shape by 90 degrees to point down.
 */
import { line, turn } from '../draw';
import { chevrons } from '../laterShapes';

export const ChevronsDownIcon = () => line(turn(chevrons, 90));
