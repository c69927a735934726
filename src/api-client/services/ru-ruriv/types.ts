import type { AssetCardType, CreateAssetPayloadType } from '../../value-sets';

/** What the security screens show of the watch for leaked data. */
export type MonitoringStatus = {
  /** Something is watched. In `LeakedAssets`, assets are what has leaked. */
  hasAssets?: boolean;
  /** The customer has yet to prove that an e-mail address is theirs. */
  hasUnverifiedAssets?: boolean;
  /** Stays true until every match is acknowledged. */
  hasUnreadBreaches?: boolean;
};

/** Something that is watched for leaks: so far always an e-mail address, held in `text`. */
export type MonitoredAsset = { id?: string; type: AssetCardType; text: string; verified?: boolean };
export type NewMonitoredAsset = { type: CreateAssetPayloadType; value: string };
/** The code from the e-mail sent to the new address. */
export type AssetVerification = { token: string };

/** "ASSETS" with "EMAIL" among its items tells how many addresses can be watched. */
export type MonitoringFeature = { name: string; items?: string[]; maxQuantity: number };

export type LeakedAsset = {
  id?: string;
  type: AssetCardType;
  /** The leaked item; for "PasswordComponent" how many parts of passwords were found. */
  text?: string;
  matchIds?: string[];
};
export type LeakedAssets = { assets: LeakedAsset[] };

export type LeaksByDomain = Partial<LeakedAssets> & { domains: BreachedDomain[] };
export type BreachedDomain = {
  sourceId: string;
  /** Where it is missing, `sourceId` is shown. */
  siteName?: string;
  description?: string;
  matchIds?: string[];
  /** Positions in the answer's `assets`. */
  assetIndexes?: number[];
};

export type MatchAcknowledgement = { matchIds: string[]; isRead: boolean };
