import { simulatedAppState } from './simulated-phone/simulatedAppState';
import type { AppStateService } from './types';

export const appStateService: AppStateService = simulatedAppState;
