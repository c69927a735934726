import type { DevicePatch } from '@/platform/simulated-phone/device';
import type { Play } from './makePlay';

export type { Play };

export interface Flow {
  name: string;
  play: (play: Play) => Promise<void>;
  device: DevicePatch;
  /** The flow is also found by the whole name of one of these. */
  screens?: string[];
}

export const flows: Flow[] = [];

/** Something a user does from beginning to end, in a browser of its own with a phone of its own. */
export function flow(name: string, play: Flow['play'], device: Flow['device'] = {}) {
  flows.push({ name, play, device });
}
