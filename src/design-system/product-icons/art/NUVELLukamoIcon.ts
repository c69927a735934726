import { guardedIdentity } from '../masters/guarded';
import { pinkLock } from '../masters/padlock';

export const NUVELLukamoIcon = () => guardedIdentity(pinkLock);
