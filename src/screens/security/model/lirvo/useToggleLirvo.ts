import { useQueryClient } from '@tanstack/react-query';
import { enableDisableUser, getGetUserStatusQueryKey, useGetUserStatus } from '@/api-client';
import type {
  LirvoUserStatus,
  NotificationSwitch,
} from '@/api-client/services/message-center-user-proxy/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { useObservable } from '@/core/useObservable';
import type { ChangedThing } from '@/screens/shared/changing/ChangedThing';
import { type Outcome, type Refusal, sendNow } from '@/screens/shared/changing/sendNow';
import { useLastingValue } from '@/screens/shared/changing/useLastingValue';
import { useTellFailure } from '@/screens/shared/changing/useTellFailure';
import { failureOf } from '@/screens/shared/reading/failureOf';

export interface LirvoToggleError {
  title: string;
  description: string;
  info?: string;
}

const areMessagesOn = ({ notificationSubscriptions = [] }: LirvoUserStatus): boolean =>
  notificationSubscriptions.find(({ type }) => type === 'MMS')?.isOn === true;

const useStatus = (endUserId: string, isEnabled: boolean) =>
  useGetUserStatus(endUserId, { query: { enabled: isEnabled, select: areMessagesOn } });

/** The last change of a number's switch. All screens show it in place of the status. */
interface Change {
  /** Missing when it is unknown whether the change went through; the switch then shows the status. */
  isOn?: boolean;
  isSending?: boolean;
  failure?: LirvoToggleError;
}

const nameOf = (endUserId: string): ChangedThing => `security messages of ${endUserId}`;
const useLastChange = (endUserId: string) => useLastingValue<Change>(nameOf(endUserId));

/** Without a refusal, the service accepted the request, but its answer has the switch in the old position. */
function describeFailure(refusal?: Refusal): LirvoToggleError {
  if (refusal && refusal.reason !== 'refused')
    return { title: refusal.title, description: refusal.description };
  const { description, errorCode } = failureOf(refusal?.error);
  return {
    title: getString('LirvoScreen:messages_error_title'),
    description: description || getString('LirvoScreen:toggling_failed_title'),
    ...(errorCode && { info: getString('generic_error_code__format', { errorCode }) }),
  };
}

type Answered = Exclude<Outcome<LirvoUserStatus>, { status: 'nothing to tell' }>;

function endChange(wanted: boolean, outcome: Answered): Change {
  if (outcome.status === 'failed')
    return {
      isOn: outcome.reason === 'unanswered' ? undefined : !wanted,
      failure: describeFailure(outcome),
    };
  // Without a status in its answer, the service has taken the change.
  const isOn = outcome.answer ? areMessagesOn(outcome.answer) : wanted;
  return { isOn, failure: isOn === wanted ? undefined : describeFailure() };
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
  const tellFailure = useTellFailure();

  const toggle = async (wanted: boolean, onFailure?: (failure: LirvoToggleError) => void) => {
    const last = change$.get();
    if (last?.isSending) return;
    change$.set({ isOn: wanted, isSending: true });
    const messages: NotificationSwitch = { notificationSubscriptions: [{ type: 'MMS', isOn: wanted }] };
    const outcome = await sendNow(client, nameOf(endUserId), ['message-center-user-proxy'], {
      send: () => enableDisableUser(msisdn, messages),
      // A status that is read before the service has carried out the change would still be the old one.
      followUp: (queryClient, answer) =>
        updateOptimistically(queryClient, getGetUserStatusQueryKey(endUserId), (known) => ({
          ...known,
          ...(answer ? { notificationSubscriptions: [], ...answer } : messages),
        })),
    });
    if (outcome.status === 'nothing to tell') {
      change$.set(last);
      return;
    }
    const ended = endChange(wanted, outcome);
    change$.set(ended);
    const { failure } = ended;
    if (failure) tellFailure([failure.title, failure.description], () => onFailure?.(failure));
  };

  return {
    /** Undefined while unknown. */
    isOn: change?.isOn ?? status.data,
    /** Calls `onFailure` only while the screen is in view. Otherwise a snack shows the failure. */
    toggleLirvo: (...args: Parameters<typeof toggle>) => void toggle(...args),
    inProgress: !!change?.isSending,
    toggleError: change?.failure ?? null,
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
