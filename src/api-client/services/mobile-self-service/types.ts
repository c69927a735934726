import type {
  MobileSelfServiceV1EsimProfileStatus,
  MobileSelfServiceV1SimCardFormFactor,
  MobileSelfServiceV1SimCardSimCardType,
  OrderSummaryOrderType,
} from '../../value-sets';

export type PukCodes = { puk1?: string; puk2?: string };

export type ESimActivationInfo = {
  /** A PNG picture in Base64. */
  qrCodeBytes?: string;
  /** What the phone installs the eSIM from. */
  activationCode?: string;
};

export type PendingOrder = {
  msisdn: string;
  /** "IMPORT" for a number that moves here from another operator. */
  orderType: OrderSummaryOrderType;
  orderDate: Date;
  /** When the number moves; missing until that is planned. */
  importDateAndTime?: Date;
  productName?: string;
  simCards?: PendingSimCard[];
};

export type PendingSimCard = {
  iccId?: string;
  simCardType?: MobileSelfServiceV1SimCardSimCardType;
  formFactor?: MobileSelfServiceV1SimCardFormFactor;
  eSimProfile?: { status?: MobileSelfServiceV1EsimProfileStatus };
};
