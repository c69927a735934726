import { type ValueOf, valueSet } from '../valueSet';

export const RewardResponseReward = valueSet('PASS', 'STREAK');
export type RewardResponseReward = ValueOf<typeof RewardResponseReward>;
export const StreakType = valueSet('LIRVO');
export type StreakType = ValueOf<typeof StreakType>;
