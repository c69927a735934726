/*
 * Shared letters at full size, without the box the other versions add.
 */
import { kiLetters } from '../laterShapes';

export const KIIcon = () => kiLetters();
