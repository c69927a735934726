import { useQueryClient } from '@tanstack/react-query';
import { enableDisableUser, useGetUserStatus } from '@/api-client';
import type {
  LirvoUserStatus,
  NotificationSwitch,
} from '@/api-client/services/message-center-user-proxy/types';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import { failureOf } from '@/screens/shared/failureOf';
import { sendNow } from '@/screens/shared/sendNow';
import { useIsUnmounted } from '@/screens/shared/useIsUnmounted';
import { useLastingValue } from '@/screens/shared/useLastingValue';

export interface LirvoToggleError {
  title: string;
  description: string;
  info?: string;
}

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

/** The last change of a number's switch. All screens show it in place of the status. */
interface Change {
  isOn: boolean;
  isSending?: boolean;
  failure?: { error: unknown };
}

const nameOf = (endUserId: string) => `security messages of ${endUserId}`;
const useLastChange = (endUserId: string) => useLastingValue<Change>(nameOf(endUserId));

function describeFailure({ error }: NonNullable<Change['failure']>): LirvoToggleError {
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
  const client = useQueryClient();
  const status = useStatus(endUserId, isEnabled && !!msisdn);
  const change$ = useLastChange(endUserId);
  const change = useObservable(change$);
  const isUnmounted = useIsUnmounted();

  const toggle = async (wanted: boolean, onFailure?: (failure: LirvoToggleError) => void) => {
    if (change$.get()?.isSending) return;
    change$.set({ isOn: wanted, isSending: true });
    const outcome = await sendNow(client, nameOf(endUserId), [], {
      send: () => enableDisableUser(msisdn, { notificationSubscriptions: [{ type: 'MMS', isOn: wanted }] }),
    });
    const isOn = outcome.status === 'done' ? (areMessagesOn(outcome.answer) ?? wanted) : !wanted;
    const error = outcome.status === 'failed' ? outcome.error : undefined;
    const failure = isOn === wanted ? undefined : { error };
    change$.set({ isOn, failure });
    void status.refetch();
    if (failure && !isUnmounted.current) onFailure?.(describeFailure(failure));
  };

  return {
    /** Undefined while unknown. */
    isOn: change ? change.isOn : status.data,
    /** Calls `onFailure` only while the component is mounted. */
    toggleLirvo: (...args: Parameters<typeof toggle>) => void toggle(...args),
    inProgress: !!change?.isSending,
    toggleError: change?.failure ? describeFailure(change.failure) : null,
    error: status.error,
  };
}

/** Reads a number's status again and lets its switch follow it. */
export function useRefreshLirvoStatus(endUserId: string, isEnabled: boolean): () => Promise<void> {
  const { refetch } = useStatus(endUserId, isEnabled);
  const change$ = useLastChange(endUserId);
  return async () => {
    await refetch();
    if (!change$.get()?.isSending) change$.set(undefined);
  };
}
