/*
 * Draws the shared family frame alone, without FamilieBonusIcon's badge.
 */
import { familyFrame } from '../masters/familyFrame';

export const FamilieIcon = () => familyFrame();
