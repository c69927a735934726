import type { Unsubscribe } from './types';

/** What an outside service without an account was given, newest last. */
export interface RecordedCall {
  service:
    | 'analytics'
    | 'crashReporter'
    | 'engagement'
    | 'surveys'
    | 'notifications'
    | 'messaging'
    | 'share'
    | 'clipboard'
    | 'links';
  operation: string;
  values: unknown[];
}

const limit = 500;
let calls: readonly RecordedCall[] = [];
const listeners = new Set<() => void>();

function update(next: readonly RecordedCall[]) {
  calls = next;
  for (const listener of [...listeners]) listener();
}

export const recorder = {
  record(service: RecordedCall['service'], operation: string, ...values: unknown[]) {
    update([...calls.slice(1 - limit), { service, operation, values }]);
  },
  /** All calls, or those of one service. */
  get: (service?: RecordedCall['service']) => calls.filter((call) => !service || call.service === service),
  clear: () => update([]),
  subscribe(listener: () => void): Unsubscribe {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

// Browser tests and the phone page read it from the app's window.
if (typeof window !== 'undefined') Object.assign(window, { recorder });
