import { line, turn } from '../draw';
import { chevrons } from '../shapes';

export const ChevronsDownIcon = () => line(turn(chevrons, 90));
