import { guardedPhone } from '../masters/guarded';
import { yellowLock } from '../masters/padlock';

export const NUVELBasisIcon = () => guardedPhone(yellowLock);
