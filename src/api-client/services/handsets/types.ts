import type { SimCard, SimCardType, TextEntry } from '../../shared-types';
import type { DuvoAgreementMarketType, ESimProfileStatus } from '../../value-sets';

/** A SIM card and the device it sits in, as far as the network knows. */
export type HandsetEntry = { handset?: Handset; simCard?: HandsetSimCard };

export type Handset = {
  imei?: string;
  vendor?: string;
  model?: string;
  image?: { url?: string };
  insurances?: HandsetInsurance[];
  agreement?: HandsetAgreement;
  /** Its presence tells that `agreement` is for a watch. */
  watchAgreement?: HandsetAgreement;
};

export type HandsetInsurance = {
  insuranceId: number;
  inventoryProductId?: number;
  name: string;
  /** Contains "PLUS" or "SCREEN" for those two kinds. */
  insuranceType?: string;
  texts?: TextEntry[];
};

/** A device paid for month by month. */
export type HandsetAgreement = {
  fromDate?: Date;
  toDate?: Date;
  monthlyFee?: number;
  marketType?: DuvoAgreementMarketType;
  texts?: TextEntry[];
};

export type HandsetSimCard = SimCard & {
  type?: SimCardType;
  /** The product's name; `personalName` is the customer's own. */
  name?: string;
  texts?: TextEntry[];
  /** What is removed to cancel an extra card. */
  inventoryProductId?: number;
  productionDate?: Date;
  isEsim?: boolean;
  esimInfo?: { hasQrCode?: boolean; status?: ESimProfileStatus };
  /** The subscription that the card belongs to. */
  subscription?: { msisdn: string; subscriptionId: number };
};
