import { type ValueOf, valueSet } from '../valueSet';

export const InvitationDtoNotifierType = valueSet('SMS', 'EMAIL');
export type InvitationDtoNotifierType = ValueOf<typeof InvitationDtoNotifierType>;
export const InvitationDtoCurrentStatus = valueSet('SENT', 'ACCEPTED', 'REJECTED', 'REVOKED', 'EXPIRED', 'UNKNOWN');
export type InvitationDtoCurrentStatus = ValueOf<typeof InvitationDtoCurrentStatus>;
export const InvitationRequestDtoRecipientType = valueSet('SMS', 'EMAIL');
export type InvitationRequestDtoRecipientType = ValueOf<typeof InvitationRequestDtoRecipientType>;
export const InvitationRequestDtoInvitationType = valueSet('FAMILY_BONUS');
export type InvitationRequestDtoInvitationType = ValueOf<typeof InvitationRequestDtoInvitationType>;
