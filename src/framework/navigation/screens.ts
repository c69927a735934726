import type { ComponentType } from 'react';
import type { AppNavigationProp, RouteName, ScreenProps } from './types';

type Screens = { [N in RouteName]?: () => Promise<ComponentType<ScreenProps<N>>> } & {
  /** Only there while nobody is logged in. */
  BackendSelector?: () => Promise<ComponentType<{ navigation: AppNavigationProp }>>;
};

/**
 * Where the screen of each route is; it is fetched when first opened. One line a route, in alphabetical order:
 * `Inbox: () => import('@/screens/Inbox/InboxScreen').then((file) => file.InboxScreen),`
 */
export const screens: Screens = {
  AboutSettingsScreen: () =>
    import('@/screens/Settings/AboutSettingsScreen').then((file) => file.AboutSettingsScreen),
  ActivateSimCardScreen: () =>
    import('@/screens/subscriptions/simSettings/ActivateSimCardScreen').then(
      (file) => file.ActivateSimCardScreen,
    ),
  AddContactInfoScreen: () =>
    import('@/screens/Settings/AddContactInfoScreen').then((file) => file.AddContactInfoScreen),
  AllSimsOverviewScreen: () =>
    import('@/screens/subscriptions/simLists/AllSimsOverviewScreen').then(
      (file) => file.AllSimsOverviewScreen,
    ),
  AllSubscriptionSimsOverviewScreen: () =>
    import('@/screens/subscriptions/simLists/AllSubscriptionSimsOverviewScreen').then(
      (file) => file.AllSubscriptionSimsOverviewScreen,
    ),
  AppRouteActionSheetBottomSheetScreen: () =>
    import('@/screens/BottomSheetScreens/AppRouteActionSheetBottomSheetScreen').then(
      (file) => file.AppRouteActionSheetBottomSheetScreen,
    ),
  AppSettingsScreen: () =>
    import('@/screens/Settings/AppSettingsScreen').then((file) => file.AppSettingsScreen),
  BackendSelector: () => import('@/screens/Login/BackendSelector').then((file) => file.BackendSelector),
  BlockedSimCardOptions: () =>
    import('@/screens/subscriptions/block/BlockedSimCardOptionsScreen').then(
      (file) => file.BlockedSimCardOptionsScreen,
    ),
  BlockSimCardScreen: () =>
    import('@/screens/subscriptions/block/BlockSimCardScreen').then((file) => file.BlockSimCardScreen),
  CallCircleScreen: () =>
    import('@/screens/subscriptions/callCircle/CallCircleScreen').then((file) => file.CallCircleScreen),
  CancelSimScreen: () =>
    import('@/screens/subscriptions/simSettings/CancelSimScreen').then((file) => file.CancelSimScreen),
  ChangeSimNameScreen: () =>
    import('@/screens/subscriptions/simSettings/ChangeSimNameScreen').then(
      (file) => file.ChangeSimNameScreen,
    ),
  ChangeTwinSettingsScreen: () =>
    import('@/screens/subscriptions/simSettings/ChangeTwinSettingsScreen').then(
      (file) => file.ChangeTwinSettingsScreen,
    ),
  ChangeUserScreen: () =>
    import('@/screens/subscriptions/users/ChangeUserScreen').then((file) => file.ChangeUserScreen),
  ChooseSimCardTypeOrderScreen: () =>
    import('@/screens/subscriptions/order/ChooseSimCardTypeOrderScreen').then(
      (file) => file.ChooseSimCardTypeOrderScreen,
    ),
  ChooseSimCardTypeReplace: () =>
    import('@/screens/subscriptions/replace/ChooseSimCardTypeReplaceScreen').then(
      (file) => file.ChooseSimCardTypeReplaceScreen,
    ),
  ContactInfoSettingsScreen: () =>
    import('@/screens/Settings/ContactInfoSettingsScreen').then((file) => file.ContactInfoSettingsScreen),
  ContentNotFoundScreen: () =>
    import('@/screens/ContentNotFound/ContentNotFoundScreen').then((file) => file.ContentNotFoundScreen),
  ESimActivationOverviewScreen: () =>
    import('@/screens/subscriptions/esimActivation/ESimActivationOverviewScreen').then(
      (file) => file.ESimActivationOverviewScreen,
    ),
  ESimActivationScreen: () =>
    import('@/screens/subscriptions/esimActivation/ESimActivationScreen').then(
      (file) => file.ESimActivationScreen,
    ),
  Family: () => import('@/screens/subscriptions/users/FamilyScreen').then((file) => file.FamilyScreen),
  FeedbackScreen: () => import('@/screens/Feedback/FeedbackScreen').then((file) => file.FeedbackScreen),
  FixedChannelsOverviewScreen: () =>
    import('@/screens/FTVSubscriptionOverview/FixedChannelsOverviewScreen').then(
      (file) => file.FixedChannelsOverviewScreen,
    ),
  GlenvoOnboardingScreen: () =>
    import('@/screens/Security/onboarding/GlenvoOnboardingScreen').then(
      (file) => file.GlenvoOnboardingScreen,
    ),
  GlenvoPromoScreen: () =>
    import('@/screens/PersonalOverview/GlenvoPromoScreen').then((file) => file.GlenvoPromoScreen),
  Inbox: () => import('@/screens/Inbox/InboxScreen').then((file) => file.InboxScreen),
  Intro: () => import('@/screens/Login/IntroScreen').then((file) => file.IntroScreen),
  LicensesScreen: () =>
    import('@/screens/Settings/licenses/LicensesScreen').then((file) => file.LicensesScreen),
  OrderSimCardScreen: () =>
    import('@/screens/subscriptions/order/OrderSimCardScreen').then((file) => file.OrderSimCardScreen),
  PermissionSettingsScreen: () =>
    import('@/screens/Settings/PermissionSettingsScreen').then((file) => file.PermissionSettingsScreen),
  PersonalOverview: () =>
    import('@/screens/PersonalOverview/PersonalOverview').then((file) => file.PersonalOverview),
  PortingSimStatusScreen: () =>
    import('@/screens/subscriptions/porting/PortingSimStatusScreen').then(
      (file) => file.PortingSimStatusScreen,
    ),
  PromotedFeatureScreen: () =>
    import('@/screens/PersonalOverview/PromotedFeatureScreen').then((file) => file.PromotedFeatureScreen),
  QRCodeActivationScreen: () =>
    import('@/screens/subscriptions/esim/QRCodeActivationScreen').then((file) => file.QRCodeActivationScreen),
  RegisterUserScreen: () =>
    import('@/screens/subscriptions/users/RegisterUserScreen').then((file) => file.RegisterUserScreen),
  RemoveFromCallCircleScreen: () =>
    import('@/screens/subscriptions/callCircle/RemoveFromCallCircleScreen').then(
      (file) => file.RemoveFromCallCircleScreen,
    ),
  ReplaceSimCardScreen: () =>
    import('@/screens/subscriptions/replace/ReplaceSimCardScreen').then((file) => file.ReplaceSimCardScreen),
  SelectionSubscriptionScreen: () =>
    import('@/screens/subscriptions/pickers/SelectionSubscriptionScreen').then(
      (file) => file.SelectionSubscriptionScreen,
    ),
  SettingsScreen: () => import('@/screens/Settings/SettingsScreen').then((file) => file.SettingsScreen),
  SimCardOfferScreen: () =>
    import('@/screens/subscriptions/order/SimCardOfferScreen').then((file) => file.SimCardOfferScreen),
  SimCardOverviewScreen: () =>
    import('@/screens/subscriptions/overview/SimCardOverviewScreen').then(
      (file) => file.SimCardOverviewScreen,
    ),
  TestConfigInstallScreen: () =>
    import('@/screens/Login/TestConfigInstallScreen').then((file) => file.TestConfigInstallScreen),
  TVSubscriptionInfoBottomSheetScreen: () =>
    import('@/screens/BottomSheetScreens/TVSubscriptionInfoBottomSheetScreen').then(
      (file) => file.TVSubscriptionInfoBottomSheetScreen,
    ),
  UnblockSimCardScreen: () =>
    import('@/screens/subscriptions/block/UnblockSimCardScreen').then((file) => file.UnblockSimCardScreen),
  UserSelectionScreen: () =>
    import('@/screens/subscriptions/pickers/UserSelectionScreen').then((file) => file.UserSelectionScreen),
  ValidateCustomerInfoScreen: () =>
    import('@/screens/Settings/ValidateCustomerInfoScreen').then((file) => file.ValidateCustomerInfoScreen),
};
