/** Flags that a developer can override on a device, with what the flag screen says of them. */
export const LocalFeatureFlags = {
  featureFlagCustomerSettingsMigration: { description: 'Customer Settings V1' },
  featureFlagHideMoreInfoOnOrder: {
    description: 'hides the section in the order process which shows more info about discounts etc.',
  },
  featureFlagHideMoreInformationDiscounts: { description: 'hide discount information on order' },
  featureFlagHideMoreInformationSpeedReduction: { description: 'hides more info about speed reduction' },
  featureFlagHideMoreInformationFlendo: { description: 'hides more info about flendo' },
  featureFlagChangeInternetSpeed: { description: 'Change speed in app' },
  featureFlagenableEsimApis: { description: 'Enables esim apis for dealing with esims' },
  featureFlagFixedOrders: { description: 'show orders on front page' },
  featureFlagESimOptionInOrderFlow: { description: 'allow user to select e-sim' },
  featureFlagEnableBottomTabAnimation: { description: 'Enable animation when switching between tabs' },
  featureFlagShowAddonsOnOrderSummary: {
    description: 'show added and removed services and campaigns in order summary',
  },
  featureFlagMoveInvoicesToBottomTab: { description: 'Show invoices in bottom navigation bar' },
  featureFlagShowInvoiceControl: { description: 'Show invoice control overview in the app' },
  featureFlagEnableSkeletonLoading: { description: 'Show skeleton loading states' },
  featureFlagShowRadirOduzHeroProduct: { description: 'Show RadirOduz Hero product' },
  featureFlagShowFrontpageOnboarding: { description: 'Show new frontpage onboarding' },
  featureFlagShowLyndaro: { description: 'Show Lyndaro features' },
  featureFlagShowTV: { description: 'Show TV tab on frontPage' },
  featureFlagShowLyndaroPromo: { description: 'Show lyndaro promo card on mobile frontpage' },
  featureFlagLirvoQuiz: { description: 'show quiz for lirvo' },
  featureFlagShowGlenvo: { description: 'Show Glenvo product and related UI' },
  featureFlagShowInternetTab: { description: 'Show Internet tab on frontpage' },
  featureFlagShowGlenvoFloatingComponent: {
    description: 'Show Glenvo floating status component for mobile subscriptions',
  },
  featureFlagShowGlenvoFloatingComponentInternet: {
    description: 'Show Glenvo floating status component on internet subscriptions',
  },
  featureFlagShowZerudaruver: { description: 'Show Zerudaruver' },
  featureFlagShowGlenvoPromoCard: { description: 'Show Glenvo promo card' },
} as const;
