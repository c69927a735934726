import { guardedPhone } from '../masters/guarded';
import { pinkLock } from '../masters/padlock';

export const NUVELIcon = () => guardedPhone(pinkLock);
