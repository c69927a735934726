import { line } from '../draw';
import { chevrons } from '../shapes';

export const ChevronsRightIcon = () => line(chevrons);
