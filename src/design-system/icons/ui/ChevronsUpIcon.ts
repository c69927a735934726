import { line, turn } from '../draw';
import { chevrons } from '../shapes';

export const ChevronsUpIcon = () => line(turn(chevrons, 270));
