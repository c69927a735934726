import { read } from '../../scheme/read';
import { write } from '../../scheme/write';
import type { UserResponse } from './types';

export const { submit, getSubmitMutationOptions, useSubmit } =
  write<unknown, UserResponse>()('POST', 'submit', '/cend-user-response/v1/', 'json');
export const { trackableEvents, getTrackableEventsQueryKey, getTrackableEventsQueryOptions, useTrackableEvents } =
  read()('trackableEvents', '/cend-user-response/v1/about/trackable-events');
