import { guardedFamily } from '../masters/guarded';
import { pinkLock } from '../masters/padlock';

export const ZovoreruvavuroruvHusstandIcon = () => guardedFamily(pinkLock);
