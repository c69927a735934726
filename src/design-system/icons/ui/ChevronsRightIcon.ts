/*
 * Unrotated base shape; the other three directions are turns of it.
 */
import { line } from '../draw';
import { chevrons } from '../laterShapes';

export const ChevronsRightIcon = () => line(chevrons);
