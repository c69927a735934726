import { aiLetters } from '../shapes';

export const AIIcon = () => aiLetters();
