import { guardedIdentity } from '../masters/guarded';
import { yellowLock } from '../masters/padlock';

export const NUVELBasisLukamoIcon = () => guardedIdentity(yellowLock, 4);
