import type { Page } from 'playwright-core';
import type { DevicePatch } from '@/platform/device';
import type { PhonePage } from './phonePage';

export interface Play {
  page: Page;
  /** The device around the app, as the phone page sets it. */
  phone: PhonePage;
  /** Opens the app, without the phone's frame, at one of its addresses. */
  open: (path?: string) => Promise<void>;
  /** Waits until the text shows. */
  see: (text: string | RegExp) => Promise<void>;
  /** All text that shows now. */
  text: () => Promise<string>;
}

export interface Flow {
  name: string;
  play: (play: Play) => Promise<void>;
  device: DevicePatch;
}

export const flows: Flow[] = [];

/** Something a user does from beginning to end, in a browser of its own with a phone of its own. */
export function flow(name: string, play: Flow['play'], device: Flow['device'] = {}) {
  flows.push({ name, play, device });
}
