import { emitter } from './emitter';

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
const changes = emitter();

function update(next: readonly RecordedCall[]) {
  calls = next;
  changes.emit();
}

export const recorder = {
  record(service: RecordedCall['service'], operation: string, ...values: unknown[]) {
    update([...calls.slice(1 - limit), { service, operation, values }]);
  },
  /** All calls, or those of one service. */
  get: (service?: RecordedCall['service']) => calls.filter((call) => !service || call.service === service),
  clear: () => update([]),
  subscribe: changes.subscribe,
};

// Browser tests and the phone page read it from the app's window.
if (typeof window !== 'undefined') Object.assign(window, { recorder });
