import { type ValueOf, valueSet } from '../valueSet';

export const AvailableSimProductSimCardType = valueSet('TWIN', 'DATA');
export type AvailableSimProductSimCardType = ValueOf<typeof AvailableSimProductSimCardType>;
export const ESimProfileStatus = valueSet('AVAILABLE', 'ALLOCATED', 'LINKED', 'CONFIRMED', 'RELEASED', 'DOWNLOADED', 'INSTALLED', 'ERROR', 'UNAVAILABLE', 'ENABLED', 'DISABLED', 'DELETED', 'LOCKED', 'UNKNOWN');
export type ESimProfileStatus = ValueOf<typeof ESimProfileStatus>;
export const SubscribedSimProductSimCardType = valueSet('TWIN', 'DATA');
export type SubscribedSimProductSimCardType = ValueOf<typeof SubscribedSimProductSimCardType>;
