import { emitter } from '../emitter';
import type { AppStateStatus } from '../types';
import { showHomeScreen } from './homeScreen';
import { onPhoneEvent } from './phoneEvents';

const changes = emitter<AppStateStatus>();
let inBackground = false;
let last = current();

function current(): AppStateStatus {
  return inBackground || (typeof document !== 'undefined' && document.hidden) ? 'background' : 'active';
}

function report() {
  const state = current();
  if (state === last) return;
  last = state;
  changes.emit(state);
}

if (typeof document !== 'undefined') document.addEventListener('visibilitychange', report);
onPhoneEvent((event) => {
  if (event.type === 'appState') simulatedAppState.setInBackground(event.state === 'background');
});

/** The app is in the background when the phone page says so, or when its browser tab is. */
export const simulatedAppState = {
  current,
  subscribe: changes.subscribe,
  setInBackground(value: boolean) {
    inBackground = value;
    showHomeScreen(value, () => simulatedAppState.setInBackground(false));
    report();
  },
};
