import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ParamsOf } from './params';
import type { RouteName, Routes } from './routes';

export type { RouteName } from './routes';

/** The decoded parameters that the screen of a route gets. */
export type RouteParams<N extends RouteName> = Routes[N] extends { params: infer P } ? ParamsOf<P> : object;

/** What has to be given when navigating: nothing where every parameter may be missing. */
type Given<P> = object extends P ? P | undefined : P;

type ScreenRoutes = {
  [N in Exclude<RouteName, 'OrderSubscriptionStack'>]: Routes[N] extends { params: infer P }
    ? Given<ParamsOf<P>>
    : undefined;
};

export type OrderStackRouteName =
  | 'TransferPhoneNumberScreen'
  | 'UserSelectionScreen'
  | 'SimTypeSelectionScreen'
  | 'FFSelectSubscriptionScreen'
  | 'SearchUserScreen';
export type OrderStackParams = Pick<ScreenRoutes, OrderStackRouteName>;

/** The routes of each tab's stack. */
export type AppStackParams = ScreenRoutes & {
  OrderSubscriptionStack: NavigatorScreenParams<OrderStackParams> | undefined;
};

type TabStack = NavigatorScreenParams<AppStackParams> | undefined;
export type TabParams = {
  MainStack: TabStack;
  SecurityStack: TabStack;
  InvoiceStack: TabStack;
  ShopStack: TabStack;
};
export type TabName = keyof TabParams;

/** Whatever can be navigated to by name. */
export type AppParams = AppStackParams & TabParams & { BackendSelector: undefined };

export type AppNavigationProp<N extends keyof AppParams = keyof AppParams> = NativeStackNavigationProp<
  AppParams,
  N
>;

/** What `RouteScreen` hands to the screen of a route. */
export interface ScreenProps<N extends RouteName> {
  params: RouteParams<N>;
  navigation: AppNavigationProp<N>;
}
