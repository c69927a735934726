import type { AppStackParams, RouteName } from '@/framework/navigation/types';
import type { Play } from './flow';
import { moveToScreen } from './openScreen';
import { pay } from './pay';

type Person =
  | 'Amina'
  | 'Arne'
  | 'Gudrun'
  | 'Ingrid'
  | 'Mikkel'
  | 'Nora'
  | 'Ragnhild'
  | 'Sander'
  | 'Solveig'
  | 'Tuva'
  | 'Vidar';

/** Leads to a screen that can't be opened directly. */
type Steps = (play: Play) => Promise<void>;
type Opening<Params> = Params extends undefined ? [params?: Params | Steps] : [params: Params | Steps];

const nora = '4742130755';
const noraPhone = '000000000004213';
const noraId = 'u70000001';
const esim = { msisdn: '4742130758', iccId: '89479900000042130758' };
const work = '4744180230';
const deduction = { subscriptionId: 14180230, deductionId: 70412 };
const fibre = { subscriptionId: '61200430' };
const tv = { subscriptionId: '61200431_1' };

/** For each screen, a person who can use it, and its parameters or the steps that lead to it. */
export const visits: { [Name in RouteName]: [person: Person, ...Opening<AppStackParams[Name]>] } = {
  // Login, settings and the app's own
  Intro: ['Nora', {}],
  SettingsScreen: ['Nora'],
  AppSettingsScreen: ['Nora'],
  PermissionSettingsScreen: ['Nora'],
  AboutSettingsScreen: ['Nora'],
  LicensesScreen: ['Nora'],
  ContactInfoSettingsScreen: ['Nora'],
  AddContactInfoScreen: ['Nora', { context: 'email' }],
  ValidateCustomerInfoScreen: ['Nora', { context: 'email', updatedItem: 'ny@fjellvikaas.example' }],
  FeedbackScreen: ['Nora', { title: 'Takk', status: 'success' }],
  AppRouteActionSheetBottomSheetScreen: [
    'Nora',
    { title: 'Velg app', apps: [{ name: 'Kart', scheme: 'kart://' }] },
  ],
  ContentNotFoundScreen: ['Nora'],

  // For developers
  AAL3TestScreen: ['Nora'],
  ApiEndpointErrorDebuggingScreen: ['Nora'],
  AppConfigLinksScreen: ['Nora'],
  CustomerPrefDevScreen: ['Nora'],
  DeeplinkOverviewScreen: ['Nora'],
  DevShortcutScreen: ['Nora'],
  ErrorDetailsScreen: ['Nora', { errorInfo: { description: 'Tjenesten svarte ikke' } }],
  FeatureFlagScreen: ['Nora'],
  KvadraTestScreen: ['Nora'],
  MessagingSubscriptionsScreen: ['Nora'],
  ShoppingTestSettingsBottomSheetScreen: ['Nora'],
  SnackTestScreen: ['Nora'],
  TestConfigInstallScreen: ['Nora', { payload: btoa('{"backends":[],"featureFlags":["featureFlagX"]}') }],
  UserFeedbackTestScreen: ['Nora'],

  // Front page and inbox
  PersonalOverview: ['Nora'],
  Inbox: ['Nora'],
  GlenvoPromoScreen: ['Solveig', { msisdn: '4742870410' }],
  PromotedFeatureScreen: ['Nora', { msisdn: '4742130811' }],

  // Subscriptions and SIM cards
  SubscriptionOverview: ['Nora', { msisdn: nora }],
  SelectionSubscriptionScreen: ['Nora', {}],
  AllSimsOverviewScreen: ['Nora', { msisdn: nora }],
  AllSubscriptionSimsOverviewScreen: ['Nora', { msisdn: nora }],
  SimCardOverviewScreen: ['Nora', { msisdn: nora, simMsisdn: nora, iccId: '' }],
  ActivateSimCardScreen: ['Nora', { msisdn: nora, simMsisdn: '4742130757' }],
  CancelSimScreen: ['Nora', { msisdn: '4742130756' }],
  ChangeSimNameScreen: ['Nora', { simMsisdn: '4742130756' }],
  ChangeTwinSettingsScreen: ['Nora', { simMsisdn: '4742130756' }],
  BlockSimCardScreen: ['Nora', { simMsisdn: '4742130756' }],
  BlockedSimCardOptions: ['Nora', { msisdn: nora, simMsisdn: '4742130757' }],
  UnblockSimCardScreen: ['Nora', { msisdn: nora, simMsisdn: '4742130757' }],
  SimCardOfferScreen: ['Nora', { msisdn: nora }],
  ChooseSimCardTypeOrderScreen: ['Nora', { msisdn: nora, productId: 23531, newSimType: 'TWIN' }],
  OrderSimCardScreen: [
    'Nora',
    { msisdn: nora, productId: 23531, newSimSupport: 'DEFAULT', newSimType: 'TWIN' },
  ],
  ChooseSimCardTypeReplace: ['Nora', { msisdn: nora, simMsisdn: nora }],
  ReplaceSimCardScreen: ['Nora', { msisdn: nora, newSimSupport: 'DEFAULT' }],
  ESimActivationOverviewScreen: ['Nora', esim],
  ESimActivationScreen: ['Nora', { ...esim, type: 'qr' }],
  QRCodeActivationScreen: ['Nora', esim],
  PortingSimStatusScreen: [
    'Mikkel',
    {
      msisdn: '4743960215',
      iccId: '89479900000043960215',
      isESim: true,
      status: 'RELEASED',
      type: 'MAIN_SIM',
      dateString: '30. des.',
      timeString: '08:00',
    },
  ],
  Family: ['Nora'],
  ChangeUserScreen: ['Nora', { msisdn: '4742130811' }],
  RegisterUserScreen: ['Nora'],
  UserSelectionScreen: ['Nora', {}],
  CallCircleScreen: ['Sander', { msisdn: '4743221060' }],
  RemoveFromCallCircleScreen: ['Sander', { msisdn: '4743221060', numberToRemove: '4743221072' }],
  VoiceMailSettingsScreen: ['Nora', { msisdn: nora }],
  ChangeVoiceMailEmailForwardingAddressScreen: ['Nora', { msisdn: nora }],
  ChangeVoiceMailPinCodeScreen: ['Nora', { msisdn: nora }],

  // Usage
  UsageScreen: ['Nora', { msisdn: nora }],
  UsageEventsScreen: ['Nora', { msisdn: nora, trafficType: 'TALK', areaZone: 'NATIONAL' }],
  UsageHomeDataScreen: ['Nora', { msisdn: nora }],
  UsageRecurringAndOtherScreen: ['Nora', { msisdn: nora }],
  UsageRoamingScreen: ['Nora', { msisdn: '4742130822' }],
  DeviceDataUsageListScreen: ['Nora', { msisdn: nora }],
  DataPurchaseScreen: ['Nora', { msisdn: '4742130811' }],
  CountryPickerScreen: ['Nora', { msisdn: nora }],
  CountryDetailsScreen: ['Nora', { msisdn: nora, countryIso: 'CH' }],

  // Services, devices and insurance
  ServicesShowMoreScreen: ['Solveig', { msisdn: '4742870410' }],
  ServiceDetailScreen: ['Solveig', { msisdn: '4742870410', productId: 23511 }],
  OrderServiceScreen: ['Solveig', { msisdn: '4742870410', productId: 23512 }],
  CancelServiceScreen: ['Solveig', { msisdn: '4742870410', productId: 23511 }],
  BirthdayGiftScreen: ['Ragnhild'],
  VippsReceiverEmployeePaymentScreen: ['Amina', { msisdn: work, productOfferId: 79101 }],
  CancelPrivatePayServiceScreen: ['Amina', { msisdn: work, productId: 79101 }],
  OstrikDetailScreen: ['Amina', { msisdn: work }],
  DeviceOverviewScreen: ['Nora', { imei: noraPhone, msisdn: nora }],
  DevicesWithDuvoOverviewScreen: ['Nora'],
  AgreementDetailsScreen: ['Nora', { imei: noraPhone, agreementType: 'duvo' }],
  InsuranceOverviewScreen: ['Nora'],
  HandsetInsuranceDetailsScreen: ['Nora', { imei: noraPhone, insuranceId: '81001' }],
  InsuranceChangeScreen: ['Nora', { imei: noraPhone, agreementId: '81001' }],
  InsuranceOrderDetailsScreen: ['Nora', { imei: noraPhone, insuranceProductId: 81011 }],
  InsuranceOrderScreen: ['Nora', { imei: noraPhone, insuranceId: 81011 }],
  ProofOfInsuranceScreen: ['Nora', { imei: noraPhone }],

  // Invoices
  InvoiceOverviewScreen: ['Nora'],
  MobileInvoiceDetails: ['Nora', { invoiceId: '410200318' }],
  PostponeMobileInvoiceScreen: ['Nora', { invoiceId: '410200318' }],
  CreditMemoDetailsScreen: ['Nora', { creditId: '410300042', memoType: 'mobileCreditMemo' }],
  FTVInvoiceDetails: ['Arne', { invoiceId: '55100921' }],
  PostponeFTVInvoiceScreen: ['Arne', { invoiceId: '55100921' }],
  PrepaidHistoryScreen: ['Sander', { msisdn: '4743221060' }],
  PrepaidTopUpScreen: ['Sander', { msisdn: '4743221060' }],
  PrepaidTopUpConfirmScreen: ['Sander', { msisdn: '4743221060', paymentAmount: 200 }],
  BalanceDisclaimerScreen: ['Sander', { msisdn: '4743221060' }],
  VippsReceiverScreen: [
    'Sander',
    async (play) => {
      await moveToScreen(play.page, 'PrepaidTopUpConfirmScreen', {
        msisdn: '4743221060',
        paymentAmount: 200,
      });
      await play.acceptTerms();
      await pay(play, /Vipps/, 'Pay');
      await play.see('Payment complete');
    },
  ],
  InvoiceControlOverviewScreen: ['Amina', {}],
  InvoiceControlNotificationSettings: ['Amina'],
  InvoiceControlMonthlyOverviewScreen: ['Amina', { subscriptionId: 14180230, deductionRunId: 70412 }],
  InvoiceControlDeductionLevelScreen: ['Amina', { ...deduction, levelId: 2 }],
  CostDistributionRulesScreen: ['Amina', deduction],

  // Shop
  Shop: ['Nora'],
  MyOffersScreen: ['Nora', {}],
  AvailableSubscriptionsScreen: ['Nora', {}],
  SegmentDetailsScreen: ['Nora', { customerSegmentId: 280 }],
  OrderSubscriptionStack: [
    'Nora',
    async ({ page, press }) => {
      await moveToScreen(page, 'AvailableSubscriptionsScreen', {});
      await press('Skedra 15 GB');
    },
  ],
  TransferPhoneNumberScreen: ['Nora', { productId: 55102 }],
  FFSelectSubscriptionScreen: ['Nora'],
  SearchUserScreen: ['Nora', {}],
  SimTypeSelectionScreen: ['Nora'],
  ChangeSubscriptionDowngradeInfo: [
    'Nora',
    {
      currentSubscriptionProductId: 56122,
      currentSubscriptionName: 'Hesko Maks',
      newSubscriptionProductId: 55103,
      newSubscriptionName: 'Skedra 30 GB',
    },
  ],
  ChangeShoppingCartItemBottomSheetScreen: ['Nora', { msisdn: nora }],
  CheckoutScreen: ['Nora'],
  FFOrderSubscriptionScreen: [
    'Nora',
    { changeSubscriptions: [{ msisdn: nora, userId: noraId, productId: 55103 }] },
  ],
  UpsaleScreen: ['Nora', { subject: nora, poid: 55103 }],

  // Internet and TV
  InternetSubscriptionOverviewScreen: ['Arne', fibre],
  TVSubscriptionOverviewScreen: ['Arne', tv],
  FmbbInternetSubscriptionOverviewScreen: ['Arne', { msisdn: '4749070125', subscriptionId: '61200432' }],
  FixedChannelsOverviewScreen: ['Arne', { subscriptionId: '61200431' }],
  FixedProjectDetailsScreen: ['Arne', { id: 'F100481' }],
  TVSubscriptionInfoBottomSheetScreen: ['Arne', tv],
  ChangeInternetSpeedScreen: ['Arne', fibre],
  ChangeInternetSpeedSummaryScreen: [
    'Arne',
    {
      ...fibre,
      offerId: 'offer-FIBER',
      valueChain: 'FTV',
      product: { productId: '64103', type: 'BB', technologyType: 'FIBER' },
    },
  ],
  ChangeDQJInternetSpeedScreen: ['Arne', { subscriptionId: '7300221' }],
  ChangeDQJInternetSpeedSummaryScreen: ['Arne', { subscriptionId: '7300221', productOfferId: 64103 }],
  ChangeDQJInternetSpeedBottomSheetScreen: ['Arne'],

  // Security
  SecurityScreen: ['Ingrid', {}],
  SecurityServicesScreen: ['Ingrid', {}],
  GlenvoOnboardingScreen: ['Tuva'],
  PrimarySubscriptionScreen: ['Nora', { msisdn: nora }],
  SecuritySubscriptionOverviewScreen: ['Ingrid'],
  OrderInfoSecuritySubscriptionScreen: ['Sander', { productOfferId: 78570 }],
  OrderSecuritySubscriptionScreen: ['Sander', { productOfferId: 78570 }],
  CancelSecuritySubscriptionScreen: ['Ingrid', { subscriptionId: 'S700501' }],
  VeltrumZarezurerBottomSheetScreen: ['Ingrid', { category: 'blockedSms' }],
  TindvoArchiveScreen: ['Ingrid'],
  TindvoArticleScreen: ['Ingrid', { articleId: 'falsk-pakke' }],
  ZerudaruverPromoScreen: ['Ingrid'],
  ZorurirLocalInfoScreen: ['Ingrid', { productOfferId: 78558 }],
  DossmarOverviewScreen: ['Ingrid'],
  DossmarConsentScreen: ['Ingrid'],
  DossmarRevokeConsentScreen: ['Ingrid'],
  DossmarCreditDetailsScreen: [
    'Ingrid',
    { loan: { creditorName: 'Granbanken', creditLimit: 2_500_000, creditType: 'KREDITTKORT' } },
  ],
  LukamoOverviewScreen: ['Ingrid'],
  LukamoNewBreachesOverviewScreen: ['Ingrid'],
  LukamoArchivedBreachesScreen: ['Ingrid'],
  LukamoManageEmailAddressesScreen: ['Ingrid'],
  LukamoAddMonitoredEmailScreen: ['Ingrid'],
  LukamoEmailVerificationPathChoiceScreen: ['Ingrid', { emailAddress: 'hytta@myrvangseter.example' }],
  LukamoEmailVerificationCodeEntryScreen: ['Ingrid', { emailAddress: 'hytta@myrvangseter.example' }],
  NuvelWifiPlusOverviewScreen: ['Ingrid'],
  NuvelWifiPlusSetupScreen: ['Ingrid'],
  NuvelWifiPlusSetupSuccessScreen: ['Ingrid'],
  NuvelWifiSetupLocationAccessScreen: ['Ingrid'],
  NuvelWifiPlusNewNetworkScreen: ['Ingrid', { wifiName: 'Hytta' }],
  NuvelWifiPlusNewsScreen: ['Ingrid'],
  VpnDeviceManagementScreen: ['Ingrid'],
  NuvelSurfOverviewFFScreen: ['Nora'],
  NuvelWarningScreen: ['Nora', { blockedItem: 'farlig.example' }],
  SelectSecuritySubscriptionBottomSheetScreen: ['Amina'],
  RadirOduzHeroInfoBottomSheetScreen: ['Amina'],
  LirvoScreen: ['Amina', { msisdn: work }],
  LirvoArchiveScreen: ['Amina', { msisdn: work }],
  LirvoMessageScreen: ['Amina', { messageId: '4744180230-message-12' }],
  LirvoQuizOnboardingScreen: ['Amina', { msisdn: work }],
  LirvoQuizResultsScreen: [
    'Amina',
    {
      quizId: 'parcels',
      correctAnswers: 3,
      totalQuestions: 3,
      answers: [1, 2, 3].map((at) => ({
        challengeId: `parcels-${at}`,
        selectedOption: `parcels-${at}-1`,
      })),
    },
  ],
  QuizTutorialBottomSheetScreen: ['Amina'],
  // Must be Amina's last screen: it asks for confirmation before it closes.
  LirvoQuizScreen: ['Amina', { quizId: 'parcels' }],
};

/** Opens the screen in the running app, for the person whom it concerns. */
export async function openVisited(play: Play, name: RouteName) {
  const [, opening] = visits[name];
  if (typeof opening === 'function') await opening(play);
  else await moveToScreen(play.page, name, opening);
}
