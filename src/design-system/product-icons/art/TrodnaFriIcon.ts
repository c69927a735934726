import { freeSign } from '../masters/freeSign';

export const TrodnaFriIcon = () => freeSign();
