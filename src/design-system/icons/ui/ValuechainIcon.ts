/*
 * Joins chain discs, a square outline and a central cog, whose teeth arrive as a list.
 */
import { disc, line, ring } from '../draw';
import { chainDiscs, cogTeeth } from '../laterShapes';

export const ValuechainIcon = () =>
  chainDiscs() + line('M7 7H25V25H7Z') + ring(16, 16, 4.7) + cogTeeth(6.1, 2.2).join('') + disc(16, 16, 1.5);
