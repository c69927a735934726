/*
 * Draws a single centred data box of size 116, lettered GB.
 */
import { centred } from '../draw/block';
import { dataBox } from '../masters/dataBox';

export const EkstraPakkeIcon = () => dataBox(centred(116, 93, 116), { size: 116, letters: 'GB' });
