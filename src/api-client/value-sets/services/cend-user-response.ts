import { type ValueOf, valueSet } from '../valueSet';

export const UserResponseEvent = valueSet('MSG_INITIATED', 'MSG_ACCEPTED', 'MSG_SENT', 'MSG_OK', 'MSG_DELIVERED', 'MSG_OPENED', 'MSG_CLICKED', 'ACCEPTED_OFFER', 'REJECTED_OFFER', 'ALL');
export type UserResponseEvent = ValueOf<typeof UserResponseEvent>;
export const UserResponseStatus = valueSet('FAILED', 'OK');
export type UserResponseStatus = ValueOf<typeof UserResponseStatus>;
export const TrackableEvents200Item = valueSet('MSG_INITIATED', 'MSG_ACCEPTED', 'MSG_SENT', 'MSG_OK', 'MSG_DELIVERED', 'MSG_OPENED', 'MSG_CLICKED', 'ACCEPTED_OFFER', 'REJECTED_OFFER', 'ALL');
export type TrackableEvents200Item = ValueOf<typeof TrackableEvents200Item>;
