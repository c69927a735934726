import { settings } from '@/platform/settings';

/** Ids, amounts, limits and lists. Lists are separated by commas. The operator sends more than the app reads. */
export const defaultValues = {
  vpnProductId: '78580',
  nuvelProductOfferId: '78570',
  nuvelBasisProductOfferId: '78565',
  ZovoreruvavuroruvProductOfferId: '78557',
  ZovoreruvavuroruvHusstandProductOfferId: '78558',
  RadirOduzProductIds: '53792,54694,2929',
  RadirOduzBasisProductId: '54982',
  LirvoStandaloneProductIds: '54760,54762',
  QueltaProductIds: '54976',
  KusvoProductIds: '692,',
  glenvoSubscriptionProductIds: '55400,56122',
  GlenvoProductIds: '55350',
  nuvelSurfFamilyId: '787',
  tbbLowSpeedEquipments: '77282,77304',
  birthdayGiftProductIds: '23582,23585',
  ProductsExcludedFromInventory:
    '5870,6518,5075,5157,5158,5159,5160,5161,5162,5155,5074,1011,1028,1033,1034,1035,1036,1037,4550,4551,4961,5042,5043,5058,5076,5080,5154,5156,5178,5198,5205,5218,5219,5429,5430,5431,5434,5662,5765,5795,5804,5837,5838,5839,5850,5854,5887,5892,6179,6181,6182,6183,6184,6185,6186,6187,6188,6192,6193,6194,6319,6320,6321,6322,6323,6461,6565,6566,6658,6659,6767,6880,6881,6882,6891,6915,6917,6918,6939,6944,6966,6970,6989,7010,7059,7060,7101,7280,7330,7332,7345,7347,7430,7432,7459,7460,7477,7478,7479,7480,7516,9999,8093,70121,801,802,803,804,809,810,811,749,756,75842,13856,51642,90077,90078,90079,90080,90081,76902,52047,52046,52045,76903,76901,76875,76874,90089,52832',
  fixedConsumerDeviceClassificationID: '475',
  fixedConsumerDeviceClassificationType: '10',
  customerSegmentIdYoung: '275',
  LyndaroBundleBaseNumber: '4',

  escalationErrorCode: '4012203',
  underageUserAge: '13',
  PrePaidTopUpDefaultAmounts: '200,400,1000',
  PrePaidTopUpMinValue: '100',
  PrePaidTopUpMaxValue: '1000',
  prePaidMaxFinalBalance: '10000',
  PrePaidTopUpDefaultAmount: '300',
  prePaidTopUpDefaultAmount: '300',
  prePaidTopUpMinValue: '100',
  prePaidTopUpMaxValue: '1000',

  allowedExternalApps:
    'dozezizuvar:,vipps:,vippsmt:,drofta-app:,com.veltrum.fernik:,veltrum-nebbra:,itms-apps:,tel:,coffer:',
  allowedExternalDomains: settings.allowedExternalDomains.join(','),
  bottomTabAnimation: 'shift',
  RemoteConfigSystemName: 'Firebase (Production)',
  StringsEndpoint: settings.texts,
  ShopTabEndpoint: settings.shopTab,
  countriesWithoutDataRoaming: 'mv',
  skip_consent_screen: 'false',
};
