import { millisecondsInMinute } from 'date-fns/constants';
import type { CustomerSetting } from '@/api-client/services/customer-settings/types';
import { parseJson } from '@/core/decoders';
import { type ValueHolder, valueHolder } from '@/core/ValueHolder';
import { nativePreferencesModule } from '@/platform/preferences';
import { joinExpiryTimes } from './cardExpiry';
import { type CustomerPreferenceKey, fromSettingText, isCustomerPreferenceKey } from './customerSettings';
import { isEqual } from './isEqual';
import { repeatChange } from './repeatChange';
import {
  type PreferenceKey,
  type Preferences,
  parsePreference,
  parsePreferences,
  preferenceKeys,
} from './schema';

/** The text store under the preferences. Writes are sent in order and not awaited. */
export interface PreferenceStore {
  getPreferences(): Promise<Record<string, string>>;
  getPreference(key: string): Promise<string | null>;
  setPreference(key: string, text: string): void;
  removePreference(key: string): void;
}

export class NativePreferenceStore implements PreferenceStore {
  getPreferences = () => nativePreferencesModule.getPreferences();
  getPreference = (key: string) => nativePreferencesModule.getPreference(key);
  setPreference = (key: string, text: string) => nativePreferencesModule.setPreference(key, text);
  removePreference = (key: string) => nativePreferencesModule.removePreference(key);
}

export class InMemoryPreferenceStore implements PreferenceStore {
  private readonly texts: Map<string, string>;
  constructor(prefs: Record<string, string> = {}) {
    this.texts = new Map(Object.entries(prefs));
  }
  getPreferences = async () => Object.fromEntries(this.texts);
  getPreference = async (key: string) => this.texts.get(key) ?? null;
  setPreference = (key: string, text: string) => void this.texts.set(key, text);
  removePreference = (key: string) => void this.texts.delete(key);
}

const defaultOf = <K extends PreferenceKey>(key: K) => parsePreference(key, undefined);

/** The app doesn't send these to the service, whose values are older, and are taken over once a login at most. */
const localOnlyKeys: readonly PreferenceKey[] = [
  'shoppingCartContent',
  'addedUsersForSubscriptionSelection',
  'recentlyOrderedInventoryIds',
];

/** The app's settings and small records: typed in memory, mirrored to a store on the device. */
export class PreferencesService {
  /** Whether the settings that the operator keeps for the customer have been merged in this login. */
  readonly areSettingsMerged$ = valueHolder(false);
  private readonly subjects = new Map<PreferenceKey, ValueHolder<unknown>>();
  /** Changes that the operator has accepted. For some time it may still answer with the values from before. */
  private readonly accepted: { key: PreferenceKey; before: unknown; after: unknown; at: number }[] = [];
  private readonly prefs: Preferences;

  constructor(
    private store: PreferenceStore,
    initialPrefs: Preferences = PreferencesService.defaults,
  ) {
    this.prefs = { ...initialPrefs };
  }

  static get defaults(): Preferences {
    return parsePreferences({});
  }

  /** Reads the store. What doesn't fit its key, or equals the default, is removed from it. */
  static async create(store: PreferenceStore): Promise<PreferencesService> {
    const stored = await store.getPreferences();
    const prefs = parsePreferences(
      Object.fromEntries(preferenceKeys.map((key) => [key, parseJson(stored[key])])),
    );
    for (const key of preferenceKeys) {
      if (key in stored && isEqual(prefs[key], defaultOf(key))) store.removePreference(key);
    }
    return new PreferencesService(store, prefs);
  }

  /** Ends this service's writing to the device and gives a fresh service with only the keys that outlive a login. */
  async disableAndClear(): Promise<PreferencesService> {
    const { store } = this;
    this.store = new InMemoryPreferenceStore();
    const stored = await store.getPreferences().catch((error) => {
      this.store = store;
      throw error;
    });
    for (const key of Object.keys(stored)) {
      if (!key.startsWith('_')) store.removePreference(key);
    }
    return PreferencesService.create(store);
  }

  get<K extends PreferenceKey>(key: K): Preferences[K] {
    return this.prefs[key];
  }

  set<K extends PreferenceKey>(key: K, value: Preferences[K]): void {
    if (isEqual(value, this.prefs[key])) return;
    if (value === undefined || isEqual(value, defaultOf(key))) this.store.removePreference(key);
    else this.store.setPreference(key, JSON.stringify(value));
    this.keep(key, value);
  }

  remove(key: PreferenceKey): void {
    this.set(key, defaultOf(key));
  }

  modify<K extends PreferenceKey>(key: K, fn: (value: Preferences[K]) => Preferences[K]): void {
    this.set(key, fn(this.get(key)));
  }

  /** The key's one value holder; it follows `set` and `remove`. */
  observe<K extends PreferenceKey>(key: K): ValueHolder<Preferences[K]> {
    const holder = this.subjects.get(key) ?? valueHolder<unknown>(this.prefs[key]);
    this.subjects.set(key, holder);
    return holder as ValueHolder<Preferences[K]>;
  }

  isValidPreferenceKey(key: string): key is PreferenceKey {
    return (preferenceKeys as string[]).includes(key);
  }

  /** Sets a value that comes from outside, if it passes its key's check unchanged. */
  checkAndSetPreference(key: PreferenceKey, value: unknown): void {
    const decoded = parsePreference(key, value);
    if (isEqual(decoded, value)) this.set(key, decoded);
  }

  /**
   * Remembers a change until the operator has accepted it. Should that not happen in this run, the next one's
   * `syncCustomerSettings` applies it to the operator's value.
   */
  rememberUnsentChange<K extends PreferenceKey>(key: K, before: Preferences[K]): void {
    this.modify('unsentSettings', (unsent) => (key in unsent ? unsent : { ...unsent, [key]: { before } }));
  }

  /** Notes that the operator has accepted `sent`. If the value has changed since, that later change is still remembered. */
  forgetSentChange<K extends PreferenceKey>(key: K, sent: Preferences[K]): void {
    const { before = sent } = this.get('unsentSettings')[key] ?? {};
    this.accepted.push({ key, before, after: sent, at: Date.now() });
    this.modify('unsentSettings', ({ [key]: _sent, ...others }) =>
      isEqual(this.get(key), sent) ? others : { ...others, [key]: { before: sent } },
    );
  }

  /** Takes over what another tab of the browser has stored. Storing it here as well would tell all tabs anew. */
  follow(key: PreferenceKey, text: string | null): void {
    this.keep(key, parsePreference(key, parseJson(text)));
  }

  /**
   * Merges the settings that the service API keeps for the customer. Gives the keys that were changed here, whose
   * values have to be sent.
   */
  syncCustomerSettings(settings: readonly Partial<CustomerSetting>[]): PreferenceKey[] {
    const unsent = this.get('unsentSettings');
    for (const { key, value } of settings) {
      if (!key || !value || !this.isValidPreferenceKey(key) || !isCustomerPreferenceKey(key)) continue;
      const isNewerHere = this.get('areOldRecordsMerged') || !isEqual(this.get(key), defaultOf(key));
      if (localOnlyKeys.includes(key) && isNewerHere) continue;
      const theirs = this.readSetting(key, value);
      const change = unsent[key];
      this.checkAndSetPreference(
        key,
        change ? repeatChange(parsePreference(key, change.before), this.get(key), theirs) : theirs,
      );
      if (change) this.modify('unsentSettings', (all) => ({ ...all, [key]: { before: theirs } }));
    }
    this.set('areOldRecordsMerged', true);
    this.areSettingsMerged$.set(true);
    return preferenceKeys.filter((key) => key in unsent);
  }

  /** The operator's value, with what it has accepted lately and may not give yet. */
  private readSetting(key: PreferenceKey & CustomerPreferenceKey, text: string): unknown {
    const setting = fromSettingText(key, text);
    // Some cards are dismissed on this device alone; the customer's list must not bring them back.
    const isMap = key === 'cardExpiryTimes' && typeof setting === 'object';
    const merged = isMap ? joinExpiryTimes(this.get(key), { ...setting }) : setting;
    return this.accepted
      .filter((one) => one.key === key && Date.now() - one.at < millisecondsInMinute)
      .reduce<unknown>((value, { before, after }) => repeatChange(before, after, value), merged);
  }

  private keep<K extends PreferenceKey>(key: K, value: Preferences[K]): void {
    if (value === undefined) delete this.prefs[key];
    else this.prefs[key] = value;
    this.subjects.get(key)?.set(value);
  }
}
