import { freeSign } from '../masters/freeSign';

export const TrodnaFriTryggPlussIcon = () => freeSign('plus');
