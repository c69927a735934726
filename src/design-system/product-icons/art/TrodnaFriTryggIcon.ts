import { freeSign } from '../masters/freeSign';

export const TrodnaFriTryggIcon = () => freeSign('protected');
