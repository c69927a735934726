import { line, turn } from '../draw';
import { chevrons } from '../shapes';

export const ChevronsLeftIcon = () => line(turn(chevrons, 180));
