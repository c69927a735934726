import { sparkle } from '../shapes';

export const AISymbolIcon = () => sparkle(16, 16, 10.75) + sparkle(24, 8, 3.2);
