import { AppState, type AppStateStatus, Linking } from 'react-native';
import { emitter } from '../emitter';

const links = emitter<string>();
const states = emitter<AppStateStatus>();

jest.mocked(Linking.openURL).mockImplementation(async (url) => links.emit(url));
jest
  .mocked(Linking.addEventListener)
  .mockImplementation((_, listener) => subscription(links.subscribe((url) => listener({ url }))));
jest
  .mocked(AppState.addEventListener)
  .mockImplementation((_, listener) => subscription(states.subscribe(listener as typeof states.emit)));
AppState.currentState = 'active';

const subscription = (remove: () => void) => ({ remove }) as ReturnType<typeof Linking.addEventListener>;

/** The system hands the app its own links, and those of the operator's site. */
export const openLink = links.emit;

/** The user leaves the app, or comes back to it. */
export function changeAppState(state: AppStateStatus): void {
  AppState.currentState = state;
  states.emit(state);
}
