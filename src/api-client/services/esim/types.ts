import type { ESimProfileStatus, SubscribedSimProductSimCardType } from '../../value-sets';

export type SimCardProducts = { subscribedSimProducts?: SubscribedSimProduct[] };

export type SubscribedSimProduct = {
  simCardType?: SubscribedSimProductSimCardType;
  /** Only an eSIM has one. */
  eSimProfile?: ESimProfile;
};

export type ESimProfile = {
  iccId: string;
  /** What the phone installs the eSIM from. */
  activationCode?: string;
  status?: ESimProfileStatus;
};
