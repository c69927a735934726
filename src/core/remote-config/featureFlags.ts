interface FlagFacts {
  /** The value until the operator's own has been fetched. */
  default?: boolean;
  /** What the developers' list says; a flag with one can be overridden on a developer's device. */
  description?: string;
}

const featureFlags = {
  featureFlagCustomerSettingsMigration: { default: true, description: 'Customer Settings V1' },
  featureFlagEnableBottomTabAnimation: {
    default: false,
    description: 'Enable animation when switching between tabs',
  },
  featureFlagenableEsimApis: { default: true, description: 'Enables esim apis for dealing with esims' },
  featureFlagEnableSkeletonLoading: { default: true, description: 'Show skeleton loading states' },
  featureFlagESimOptionInOrderFlow: { default: true, description: 'allow user to select e-sim' },
  featureFlagFixedOrders: { default: true, description: 'show orders on front page' },
  featureFlagHideMoreInfoOnOrder: {
    default: false,
    description: 'hides the section in the order process which shows more info about discounts etc.',
  },
  featureFlagHideMoreInformationDiscounts: {
    default: false,
    description: 'hide discount information on order',
  },
  featureFlagHideMoreInformationFlendo: { default: true, description: 'hides more info about flendo' },
  featureFlagHideMoreInformationSpeedReduction: { description: 'hides more info about speed reduction' },
  featureFlagLirvoQuiz: { default: false, description: 'show quiz for lirvo' },
  featureFlagMoveInvoicesToBottomTab: {
    default: true,
    description: 'Show invoices in bottom navigation bar',
  },
  featureFlagShowAddonsOnOrderSummary: {
    default: true,
    description: 'show added and removed services and campaigns in order summary',
  },
  featureFlagShowFrontpageOnboarding: { default: true, description: 'Show new frontpage onboarding' },
  featureFlagShowGlenvo: { default: true, description: 'Show Glenvo product and related UI' },
  featureFlagShowGlenvoFloatingComponent: {
    default: true,
    description: 'Show Glenvo floating status component for mobile subscriptions',
  },
  featureFlagShowGlenvoFloatingComponentInternet: {
    default: true,
    description: 'Show Glenvo floating status component on internet subscriptions',
  },
  featureFlagShowGlenvoPromoCard: { default: true, description: 'Show Glenvo promo card' },
  featureFlagShowInternetTab: { default: true, description: 'Show Internet tab on frontpage' },
  featureFlagShowInvoiceControl: { default: true, description: 'Show invoice control overview in the app' },
  featureFlagShowLyndaro: { default: true, description: 'Show Lyndaro features' },
  featureFlagShowLyndaroPromo: { default: true, description: 'Show lyndaro promo card on mobile frontpage' },
  featureFlagShowRadirOduzHeroProduct: { default: true, description: 'Show RadirOduz Hero product' },
  featureFlagShowTV: { default: true, description: 'Show TV tab on frontPage' },
  featureFlagShowZerudaruver: { default: false, description: 'Show Zerudaruver' },

  // The operator sends these as well, but the app doesn't use them: switching one changes nothing.
  featureFlag2022AgreementsV2: { default: false },
  featureFlag2022CustomLogout: { default: true },
  featureFlag2022FirebaseRemoteConfig: { default: false },
  featureFlag2022FTVInvoices: { default: true },
  featureFlag2022ViewComponentUI: { default: false },
  featureFlag2022VippsPolling: { default: true },
  featureFlagChangeInternetSpeed: { default: true, description: 'Change speed in app' },
  featureFlagDisplayArkleoCard: { default: true },
  featureFlagFirebaseRelease: { default: true },
  featureFlagInvoicesV1RQuery: { default: true },
  featureFlagNewFrontpageSubCards: { default: true },
  featureFlagRipFrontendPages: { default: true },
  featureFlagSeeActiveDiscountsOnSubs: { default: true },
  featureFlagServicesCleanup: { default: true },
  featureFlagShowRadirOduzVpnFlow: { default: true },
  featureFlagTavrelPlus: { default: true },
  featureFlagTordalkOrderFlow: { default: true },
  featureFlagZ9HideOrder: { default: false },
} as const satisfies Record<`featureFlag${string}`, FlagFacts>;

type Flags = typeof featureFlags;
export type FeatureFlag = keyof Flags;
/** The flags that have this fact in the table above. */
type FlagWith<Fact extends keyof FlagFacts> = {
  [Flag in FeatureFlag]: Flags[Flag] extends Record<Fact, unknown> ? Flag : never;
}[FeatureFlag];
export type LocalFeatureFlag = FlagWith<'description'>;

const facts: [string, FlagFacts][] = Object.entries(featureFlags);

/** In the form of the remote configuration. */
export const defaultFlags = Object.fromEntries(
  facts.flatMap(([flag, { default: value }]) => (value === undefined ? [] : [[flag, String(value)]])),
) as Record<FlagWith<'default'>, string>;

/** Flags that a developer can override on a device, with what the flag screen says of them. */
export const LocalFeatureFlags = Object.fromEntries(
  facts.flatMap(([flag, { description }]) => (description ? [[flag, { description }]] : [])),
) as Record<LocalFeatureFlag, { description: string }>;

export const featureOverrideKey = <Flag extends FeatureFlag>(flag: Flag): `_${Flag}Override` =>
  `_${flag}Override`;
