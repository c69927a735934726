import { AppState } from 'react-native';
import type { AppStateService, AppStateStatus } from './types';

const known = (state: string): AppStateStatus =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const appStateService: AppStateService = {
  current: () => known(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(known(state)));
    return () => subscription.remove();
  },
};
