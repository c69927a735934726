import { guardedFamily } from '../masters/guarded';
import { yellowLock } from '../masters/padlock';

export const NUVELBasisZovoreruvavuroruvIcon = () => guardedFamily(yellowLock);
