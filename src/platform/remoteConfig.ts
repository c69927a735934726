import { fetchInTime } from './fetchInTime';
import { keyValueStore } from './keyValueStore';
import { settings } from './settings';
import type { RemoteConfigService, RemoteValue } from './types';

const storeKey = 'remoteConfig';
/** The app shows nothing before this fetch has ended. */
const fetchTimeout = 4000;
type Values = Record<string, string>;
let defaults: Values = {};
let activated: Values = {};

const isNumber = (text: string) => text.trim() !== '' && !Number.isNaN(Number(text));

/** A number that can't be read as one gives way to its default: 0 would be another limit or product. */
const toValue = (text = '', byDefault = text): RemoteValue => ({
  asString: () => text,
  asBoolean: () => /^(1|true|t|yes|y|on)$/i.test(text.trim()),
  asNumber: () => Number([text, byDefault].find(isNumber) ?? 0),
});

const onlyTexts = (json: unknown): Values =>
  Object.fromEntries(Object.entries(json ?? {}).filter((entry) => typeof entry[1] === 'string'));

async function readKept(): Promise<Values> {
  try {
    return onlyTexts(JSON.parse((await keyValueStore.getItem(storeKey)) ?? '{}'));
  } catch (error) {
    console.warn('Kept remote configuration is unreadable:', error);
    return {};
  }
}

async function readValues(response: Response): Promise<Values> {
  if (!response.ok) throw new Error(`remote configuration answered with status ${response.status}`);
  return onlyTexts(await response.json());
}

export const remoteConfigService: RemoteConfigService = {
  isConfigured: () => Boolean(settings.remoteConfig),
  async setDefaults(values) {
    defaults = values;
    // What an earlier launch activated serves until a fetch succeeds.
    activated = await readKept();
  },
  async fetchAndActivate() {
    const fetched = await fetchInTime(settings.remoteConfig, fetchTimeout, readValues);
    const changed = JSON.stringify(fetched) !== JSON.stringify(activated);
    activated = fetched;
    if (changed) {
      keyValueStore.setItem(storeKey, JSON.stringify(fetched)).catch((error) => {
        console.warn('Remote configuration was not kept for the next launch:', error);
      });
    }
    return changed;
  },
  getValue: (key) => toValue(activated[key] ?? defaults[key], defaults[key]),
  getAll: () =>
    Object.fromEntries(
      Object.entries({ ...defaults, ...activated }).map(([key, text]) => [key, toValue(text)]),
    ),
};
