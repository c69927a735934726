/*
 * Centres the unlimited cube, passing 106 for all three measures.
 */
import { centred } from '../draw/block';
import { unlimitedCube } from '../masters/unlimitedCube';

export const DrevelIcon = () => unlimitedCube(centred(106, 106, 106));
