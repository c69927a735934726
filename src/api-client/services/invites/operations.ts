/*
 * Lists, sends, reads, answers and revokes invitations. Two paths serve all five operations, so
 * the HTTP method decides what happens.
 */
import { read } from '../../scheme/read';
import { write } from '../../scheme/write';

export const { getInvitations, getGetInvitationsQueryKey, getGetInvitationsQueryOptions, useGetInvitations } =
  read()('getInvitations', '/invites/v1/invitations');
export const { sendInvitation, getSendInvitationMutationOptions, useSendInvitation } =
  write()('POST', 'sendInvitation', '/invites/v1/invitations', 'json');
export const { getInvitation, getGetInvitationQueryKey, getGetInvitationQueryOptions, useGetInvitation } =
  read()('getInvitation', '/invites/v1/invitations/{invitationId}');
/**
 * Shares its path with `getInvitation` and `revoke`; the answer to the invitation goes in the JSON
 * body.
 */
export const { respond, getRespondMutationOptions, useRespond } =
  write()('PUT', 'respond', '/invites/v1/invitations/{invitationId}', 'json');
/**
 * The id in the path is enough, so no body format is given.
 */
export const { revoke, getRevokeMutationOptions, useRevoke } =
  write()('DELETE', 'revoke', '/invites/v1/invitations/{invitationId}');
