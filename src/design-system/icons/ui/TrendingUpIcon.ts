/*
 * Flips TrendingDownIcon about y=15.75, so its low end at 21 lands at 10.5.
 */
import { flip } from '../draw';
import { TrendingDownIcon } from './TrendingDownIcon';

export const TrendingUpIcon = () => flip(TrendingDownIcon(), 15.75);
