import type { QueryClient } from '@tanstack/react-query';
import { changeTime } from '@/api-client/changeTime';
import { captureException } from '@/core/captureException';
import { getApiErrorInfo, getErrorDescription } from '@/core/errors';
import { networkState$ } from '@/core/networkState';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { holdPage } from '@/platform/holdPage';
import { failureOf } from './failureOf';
import { renewReads, type ServiceName } from './renewReads';

/** What `send` gives when the user has to do something first: the screen stays as it is. */
export const NOTHING_SENT = Symbol('nothing sent');

/**
 * Calls the service through the client's plain functions. A mutation would wait for the network while offline, and
 * order or pay when nobody expects it any more.
 */
export type Send<Answer> = () => Promise<Answer | typeof NOTHING_SENT>;

export interface Refusal {
  error: unknown;
  title: string;
  description: string;
  isOffline: boolean;
}

type Outcome<Answer> =
  { status: 'nothing sent' } | { status: 'done'; answer: Answer } | ({ status: 'failed' } & Refusal);

/** The service asked for a stronger login, and the user closed it. */
const isUnconfirmed = (error: unknown) =>
  !getApiErrorInfo(error) && Number(failureOf(error).errorCode) === remoteNumber('escalationErrorCode');

function describeRefusal(error: unknown): Refusal {
  const isOffline = !networkState$.get().isConnected;
  return {
    error,
    isOffline,
    title: getString(isOffline ? 'network_error_no_connection_popup_title' : 'generic_error'),
    description: isOffline ? getString('network_error_no_connection_popup_body') : getErrorDescription(error),
  };
}

/** A change may be carried out only after the service has accepted it. */
export const secondReadDelay = (changeTime + 1) * 1000;

interface Sending<Answer> {
  /** The request alone. */
  send: Send<Answer>;
  /** What the app itself changes after an accepted request, before it reads anew what that outdates. */
  followUp?: (answer: Answer) => unknown;
}

/** What follows an accepted change can't undo it: a mistake there is reported, and the change is told as done. */
export async function goOn<Result>(step: () => Result): Promise<Awaited<Result> | undefined> {
  try {
    return await step();
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

async function sendHoldingPage<Answer>(send: Send<Answer>) {
  const release = holdPage();
  try {
    return await send();
  } finally {
    release();
  }
}

/** Sends a change and has what it outdates read again, also after a failure: it may have reached the service. */
export async function sendNow<Answer>(
  queryClient: QueryClient,
  outdated: readonly ServiceName[],
  { send, followUp }: Sending<Answer>,
): Promise<Outcome<Answer>> {
  try {
    const answer = await sendHoldingPage(send);
    if (answer === NOTHING_SENT) return { status: 'nothing sent' };
    await goOn(() => followUp?.(answer));
    void renewReads(queryClient, outdated);
    if (outdated.length) setTimeout(() => void renewReads(queryClient, outdated), secondReadDelay);
    return { status: 'done', answer };
  } catch (error) {
    if (isUnconfirmed(error)) return { status: 'nothing sent' };
    void renewReads(queryClient, outdated);
    return { status: 'failed', ...describeRefusal(error) };
  }
}
