/** What the app expects of the device and of outside services. Phone and browser forms share these types. */

export type Unsubscribe = () => void;
export type PermissionStatus = 'undetermined' | 'granted' | 'denied';

// --- stores ---------------------------------------------------------------------------------------------

/** The protected text store under the preferences; it holds the login, so the phone keeps it encrypted. */
export interface NativePreferencesModule {
  getPreferences(): Promise<Record<string, string>>;
  getPreference(key: string): Promise<string | null>;
  setPreference(key: string, text: string): void;
  removePreference(key: string): void;
}

export interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

// --- the app's own native modules -----------------------------------------------------------------------

export interface NativeUtilModule {
  /** System language as a tag, such as "nb-NO". */
  getLanguage(): Promise<string>;
  /** Resolves with the address that came back; rejects with code "1" (closed) or "-2" (no browser). */
  loginWithUrl(url: string, scheme: string): Promise<string>;
  openUrlSharingSystemBrowserContext(url: string): Promise<void>;
  getSupportsEsim(): Promise<boolean>;
  /** 2 means that the profile was installed. */
  installEsim(activationCode: string): Promise<number>;
}

export interface NativeAnalyticsModule {
  trackEvent(name: string, params: Record<string, string | number>): void;
  destroy(): Promise<boolean>;
}

/** A failure of a native operation; callers branch on `code`. */
export class NativeError extends Error {
  readonly code: string;
  constructor(code: string, message = `Native operation failed with code ${code}`) {
    super(message);
    this.name = 'NativeError';
    this.code = code;
  }
}

// --- permissions, people, places ------------------------------------------------------------------------

export interface Permissions {
  get(kind: 'contacts' | 'location'): Promise<PermissionStatus>;
  request(kind: 'contacts' | 'location'): Promise<PermissionStatus>;
  openSettings(): void;
}

export interface DeviceContact {
  name: string;
  firstName?: string;
  lastName?: string;
  middleName?: string;
  phoneNumbers: string[];
}

export interface Contacts {
  /** Contacts stored with exactly this number, apart from blanks and signs between its digits. */
  findByPhoneNumber(phoneNumber: string): Promise<DeviceContact[]>;
  /** The system's own picker; nothing when it was closed. The chosen number comes first. */
  pick(): Promise<DeviceContact | undefined>;
}

export interface Location {
  /** ISO code of the country the device is in, such as "NO"; nothing at sea. */
  getCountryCode(): Promise<string | undefined>;
}

// --- notifications and push -----------------------------------------------------------------------------

export type AuthorizationStatus = 'notDetermined' | 'denied' | 'authorized' | 'provisional';
export interface NotificationSettings {
  authorizationStatus: AuthorizationStatus;
}

export interface LocalNotification {
  id?: string;
  title?: string;
  body?: string;
  data?: Record<string, string | number | object>;
}

export interface NotificationEvent {
  type: 'delivered' | 'press' | 'actionPress' | 'dismissed';
  notification?: LocalNotification;
}

export interface Notifications {
  getSettings(): Promise<NotificationSettings>;
  requestPermission(options: {
    alert: boolean;
    badge: boolean;
    sound: boolean;
    provisional: boolean;
  }): Promise<NotificationSettings>;
  createChannel(channel: {
    id: string;
    name: string;
    description: string;
    importance: 'high' | 'default';
  }): Promise<void>;
  display(options: LocalNotification & Record<string, unknown>): Promise<void>;
  setBadgeCount(count: number): void;
  /** Also those in the tray that the system itself displayed. */
  removeAll(): Promise<void>;
  onForegroundEvent(listener: (event: NotificationEvent) => void): Unsubscribe;
  onBackgroundEvent(listener: (event: NotificationEvent) => Promise<void>): void;
}

export interface DeliveredMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: Record<string, string | object>;
  sentTime?: number;
  [field: string]: unknown;
}

export interface Messaging {
  isDeviceRegistered(): boolean;
  registerDevice(): Promise<void>;
  subscribeToTopic(topic: string): Promise<void>;
  getToken(): Promise<string>;
  /** The next token is a new one. */
  deleteToken(): Promise<void>;
  onTokenRefresh(listener: (token: string) => void): Unsubscribe;
  onMessage(listener: (message: DeliveredMessage) => void): Unsubscribe;
  onNotificationOpenedApp(listener: (message: DeliveredMessage) => void): Unsubscribe;
  /** The message whose tap started the app, if one did. */
  getInitialNotification(): Promise<DeliveredMessage | null>;
  setBackgroundMessageHandler(handler: (message: DeliveredMessage) => Promise<void>): void;
}

// --- outside services -----------------------------------------------------------------------------------

export interface RemoteValue {
  asString(): string;
  asBoolean(): boolean;
  asNumber(): number;
}

export interface RemoteConfigService {
  /** True when an app with a project id is configured; must hold at the very first render. */
  isConfigured(): boolean;
  setDefaults(defaults: Record<string, string>): Promise<void>;
  fetchAndActivate(): Promise<boolean>;
  getValue(key: string): RemoteValue;
  getAll(): Record<string, RemoteValue>;
}

export interface CrashReporter {
  init(): void;
  setTag(name: string, value: string | undefined): void;
  setExtra(name: string, value: unknown): void;
  captureException(error: unknown, extra: Record<string, unknown>): void;
  registerNavigation(container: unknown): void;
  /** Ends the app in its native part, to see whether that is reported. */
  crash(): void;
}

export interface AnalyticsInstance {
  getAppInstanceId(): Promise<string | null>;
}

export interface Engagement {
  enableSDK(): void;
  disableSDK(): void;
  changeUser(userId: string): void;
  setAdTrackingEnabled(enabled: boolean): void;
  requestImmediateDataFlush(): void;
  wipeData(): void;
}

export interface Surveys {
  initialize(): void;
  setUserTrait(key: string, value: string): void;
  enterScreen(name: string): void;
  leaveScreen(name: string): void;
  invokeEvent(name: string, properties: Record<string, string>): void;
  reset(): void;
}

// --- the phone itself -----------------------------------------------------------------------------------

export type AppStateStatus = 'active' | 'background' | 'inactive';
export interface AppStateService {
  current(): AppStateStatus;
  subscribe(listener: (state: AppStateStatus) => void): Unsubscribe;
}

export interface NetworkInfo {
  type: 'wifi' | 'cellular' | 'ethernet' | 'vpn' | 'other' | 'none' | 'unknown';
  isConnected: boolean;
  /** Name of the Wi-Fi; missing when the system doesn't tell it. */
  ssid?: string;
}
export interface NetworkService {
  /** Reading the name of the Wi-Fi takes the location permission; off at first. */
  configure(options: { shouldFetchWiFiSSID: boolean }): void;
  fetch(): Promise<NetworkInfo>;
  subscribe(listener: (info: NetworkInfo) => void): Unsubscribe;
}

export interface LinkService {
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  getInitial(): Promise<string | null>;
  subscribe(listener: (url: string) => void): Unsubscribe;
}

export interface Clipboard {
  setText(text: string): void;
}

export interface SharedFile {
  /** File name with its ending, as the receiver sees it. */
  name: string;
  mimeType: string;
  /** Base64. */
  content: string;
  /** Title of the share sheet. */
  title?: string;
  /** The system's own identifier of the type, such as "com.adobe.pdf". */
  uti?: string;
}
export interface Share {
  /** Whether a file opens a sheet over the screen. A browser just saves it. */
  readonly hasSheet: boolean;
  text(text: string, title?: string): Promise<void>;
  file(file: SharedFile): Promise<void>;
}

export interface Updates {
  readonly isEmbedded: boolean;
  readonly channel: string | undefined;
  /** The newer version that waits, or nothing. */
  check(): Promise<{ id: string } | undefined>;
  fetch(): Promise<void>;
  reload(): Promise<void>;
}

export interface Files {
  /** Names of the files in the app's document directory. */
  list(): Promise<string[]>;
  read(name: string): Promise<string>;
  remove(name: string): Promise<void>;
}

export interface AppInfo {
  deviceBrand: string;
  deviceModel: string;
  deviceName: string;
  osVersion: string;
  /** SDK level of the platform. */
  platformVersion: string;
  appOwnership: string | undefined;
  /** New for each launch. */
  launchId: string;
}

/**
 * Gives the app's colours to what the system draws, such as dialogs. With `followsSystem` the system uses its own colours,
 * as the app then does too.
 */
export type ApplyColorScheme = (scheme: 'light' | 'dark', followsSystem: boolean) => void;

/** Tells in which language the app's texts are, so that they are read aloud with the right voice. */
export type SetPageLanguage = (language: string) => void;

/** Makes the browser ask before the page is closed or reloaded, until the returned function is called. */
export type HoldPage = () => () => void;

/** Resolves with the chosen moment, or with nothing when the dialog was closed. */
export type PickDate = (options: {
  mode: 'date' | 'time';
  date: Date;
  /** Limits of a date; a time has none. */
  minDate?: Date;
  maxDate?: Date;
}) => Promise<Date | undefined>;

export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  /** The one that the system draws as its advice. */
  isPreferred?: boolean;
  onPress?: () => void;
}
/** Shows one dialog at a time; a tap outside runs `onDismiss` when the dialog is cancelable. */
export type ShowDialog = (
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: { cancelable?: boolean; onDismiss?: () => void },
) => void;

// --- VPN ------------------------------------------------------------------------------------------------

export interface NativeVpnModule {
  /** `state` is a number of `VpnState`: 0 invalid, 1 connecting, 2 connected, 3 disconnecting, 4 disconnected, 5 reasserting. */
  onVpnStateChanged(listener: (event: { state: number }) => void): { remove(): void };
  configureWithHostBaseURL(
    hostBaseURL: string,
    carrierId: string,
    extensionBundleId: string,
    groupId: string,
    profileName: string,
    debug: boolean,
    serverAddressDisplayName: string,
    dnsAddress: string,
    untrustedNetworks: string[],
    trustedNetworks: string[],
  ): void;
  updateNetworkList(untrustedNetworks: string[], trustedNetworks: string[]): Promise<unknown>;
  loginWithToken(token: string | null): Promise<unknown>;
  /** Milliseconds since the epoch; missing or 0 when no tunnel runs. */
  getStartVpnTimestamp(): Promise<number | null>;
  logout(): Promise<boolean>;
  getDeviceIdentifier(): Promise<string>;
  getCarrierId(): Promise<string>;
  isProfileInstalled(): boolean;
  installProfile(): Promise<boolean>;
  isLoggedIn(): boolean;
  stop(): Promise<unknown>;
  startWithLocationCode(code: string): Promise<unknown>;
}
/** The operations that can be made to fail. */
export type VpnOperation =
  | 'updateNetworkList'
  | 'loginWithToken'
  | 'getStartVpnTimestamp'
  | 'logout'
  | 'getDeviceIdentifier'
  | 'getCarrierId'
  | 'installProfile'
  | 'stop'
  | 'startWithLocationCode';
