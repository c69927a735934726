import { simulatedAppState } from './simulatedAppState';
import type { AppStateService } from './types';

export const appStateService: AppStateService = simulatedAppState;
