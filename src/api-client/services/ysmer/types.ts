import type { YsmerV1UserInfoUserHealth } from '../../value-sets';

/** The state of the customer's cloud storage for photos. */
export type CloudStorageInfo = {
  userHasUnlimitedQuota?: boolean;
  quotaGb?: number;
  usedSpaceGb?: number;
  outOfQuota?: boolean;
  userHealth?: YsmerV1UserInfoUserHealth;
  /** Explains a "WARNING" to the customer. */
  userHealthText?: string;
  /** When the customer's storage app last connected. */
  lastConnectionTime?: Date;
};
