/*
 * Lists the wider white bolt first, so it rims the normal one.
 */
import { grow } from '../draw';
import { bolt } from '../laterShapes';

export const LightningFilledwithOutlineIcon = () => [[grow(bolt, 3), 'white'], grow(bolt)] as const;
