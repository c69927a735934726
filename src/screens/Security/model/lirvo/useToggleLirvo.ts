import {
  type Mutation,
  type MutationState,
  useMutation,
  useMutationState,
  useQueryClient,
} from '@tanstack/react-query';
import { enableDisableUser, useGetUserStatus } from '@/api-client';
import type {
  LirvoUserStatus,
  NotificationSwitch,
} from '@/api-client/services/message-center-user-proxy/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { failureOf } from '@/screens/shared/failureOf';

export interface LirvoToggleError {
  title: string;
  description: string;
  info?: string;
}

type SwitchChange = Pick<
  MutationState<LirvoUserStatus, Error, boolean>,
  'status' | 'variables' | 'data' | 'error'
>;

/** Undefined when the answer lacks the setting. */
const areMessagesOn = ({ notificationSubscriptions }: Partial<NotificationSwitch>): boolean | undefined =>
  notificationSubscriptions && !!notificationSubscriptions.find(({ type }) => type === 'MMS')?.isOn;

function readStatus(answer: LirvoUserStatus): boolean {
  const isOn = areMessagesOn(answer);
  if (isOn === undefined) throw new Error(getString('generic_unable_to_fetch'));
  return isOn;
}

const useStatus = (endUserId: string, isEnabled: boolean) =>
  useGetUserStatus(endUserId, { query: { enabled: isEnabled, select: readStatus } });

/** Changes are kept in the query client, one key for each number: all screens see them, and a logout clears them. */
const switchChangeKey = (endUserId: string) => ['lirvoSwitch', endUserId];

/** The switch position after the last change. A failed change leaves it as it was. */
function positionAfter({ status, variables, data }: SwitchChange): boolean {
  return (data && areMessagesOn(data)) ?? (status === 'error' ? !variables : !!variables);
}

function describeFailure({ status, variables, data, error }: SwitchChange): LirvoToggleError | null {
  const answer = data && areMessagesOn(data);
  const isRefused = answer !== undefined && answer !== variables;
  if (status !== 'error' && !isRefused) return null;
  const { description, errorCode } = failureOf(error);
  return {
    title: getString('LirvoScreen:messages_error_title'),
    description: description || getString('LirvoScreen:toggling_failed_title'),
    ...(errorCode && { info: getString('generic_error_code__format', { errorCode }) }),
  };
}

/**
 * The switch of a number's security messages. After a change it shows the service's answer to that change and ignores
 * the status, which may be outdated for a while. `useRefreshLirvoStatus` lets it follow the status again.
 */
export function useToggleLirvo(msisdn: string, isEnabled: boolean) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const mutationKey = switchChangeKey(endUserId);
  const client = useQueryClient();
  const status = useStatus(endUserId, isEnabled && !!msisdn);
  const { mutate } = useMutation({
    // Offline it fails at once: by default it would be kept, and sent when the phone is online again.
    networkMode: 'always',
    mutationKey,
    gcTime: Infinity,
    mutationFn: (isOn: boolean) =>
      enableDisableUser(msisdn, { notificationSubscriptions: [{ type: 'MMS', isOn }] }),
    onSettled: () => void status.refetch(),
  });
  const last = useMutationState({
    filters: { mutationKey },
    select: ({ state }: Mutation) => state as SwitchChange,
  }).at(-1);

  return {
    /** Undefined while unknown. */
    isOn: last ? positionAfter(last) : status.data,
    /** Calls `onFailure` only while the component is mounted. */
    toggleLirvo: (isOn: boolean, onFailure?: (failure: LirvoToggleError) => void) => {
      if (client.isMutating({ mutationKey })) return;
      mutate(isOn, {
        onSettled: (data, error) => {
          const failure = describeFailure({
            status: error ? 'error' : 'success',
            variables: isOn,
            data,
            error,
          });
          if (failure) onFailure?.(failure);
        },
      });
    },
    inProgress: last?.status === 'pending',
    toggleError: last ? describeFailure(last) : null,
    error: status.error,
  };
}

/** Reads a number's status again and lets its switch follow it. */
export function useRefreshLirvoStatus(endUserId: string, isEnabled: boolean): () => Promise<void> {
  const client = useQueryClient();
  const { refetch } = useStatus(endUserId, isEnabled);
  return async () => {
    await refetch();
    const changes = client.getMutationCache();
    for (const change of changes.findAll({ mutationKey: switchChangeKey(endUserId) }))
      if (change.state.status !== 'pending') changes.remove(change);
  };
}
