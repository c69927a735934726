/*
 * Filled counterpart of NearMeOffIcon, built from the same navigator path.
 */
import { grow } from '../draw';
import { navigator } from '../laterShapes';

export const NearMeOnIcon = () => grow(navigator);
