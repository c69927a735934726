import type { QueryClient } from '@tanstack/react-query';
import type { ServiceName } from '@/api-client/serviceName';
import { watchLoginEnd } from '@/core/atLoginEnd';
import { refetchAfterChange } from '@/core/cache/refetchAfterChange';
import { captureException } from '@/core/captureException';
import { getApiErrorInfo, getErrorDescription } from '@/core/errors';
import { networkState$ } from '@/core/networkState';
import { remoteNumber } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { holdPage } from '@/platform/holdPage';
import { runInOneTab } from '@/platform/otherTabs';
import { failureOf } from '../reading/failureOf';
import type { ChangedThing } from './ChangedThing';

/** Returned by `send` when the user has to do something first: the screen stays as it is. */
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
  /** A change that is "unanswered" may have gone through, or yet go through. */
  reason: 'refused' | 'offline' | 'unanswered';
}

/** "nothing to tell": nothing was sent, or the customer has logged out before the answer. */
export type Outcome<Answer> =
  { status: 'nothing to tell' } | { status: 'done'; answer: Answer } | ({ status: 'failed' } & Refusal);

/** The service asked for a stronger login, and the user closed it. */
const isUnconfirmed = (error: unknown) =>
  !getApiErrorInfo(error) && Number(failureOf(error).errorCode) === remoteNumber('escalationErrorCode');

/**
 * Wraps a request that changes nothing yet, such as a question before an order or the start of a payment that the customer
 * has to approve. If its answer is lost, the customer isn't told that the change may have gone through.
 */
export const ask = <Answer>(question: Promise<Answer>): Promise<Answer> =>
  question.catch((error: unknown) => {
    const info = getApiErrorInfo(error);
    if (info) info.noAnswer = undefined;
    throw error;
  });

function describeRefusal(error: unknown, wasConnected: boolean): Refusal {
  const { noAnswer, method } = getApiErrorInfo(error) ?? {};
  const { isConnected } = networkState$.get();
  // A request that was under way when the connection broke may have reached the service.
  if (noAnswer !== undefined && method !== 'GET' && (wasConnected || isConnected))
    return {
      error,
      reason: 'unanswered',
      title: getString('change_unanswered_title'),
      description: getString('change_unanswered_body'),
    };
  if (!isConnected)
    return {
      error,
      reason: 'offline',
      title: getString('network_error_no_connection_popup_title'),
      description: getString('network_error_no_connection_popup_body'),
    };
  return {
    error,
    reason: 'refused',
    title: getString('generic_error'),
    description: getErrorDescription(error),
  };
}

const sentInOtherTab = (): Refusal => ({
  error: new Error('The same is being changed in another tab'),
  reason: 'unanswered',
  title: getString('change_in_other_tab_title'),
  description: getString('change_in_other_tab_body'),
});

export interface Sending<Answer> {
  /** The request alone. */
  send: Send<Answer>;
  /** What the app itself changes after an accepted request, before it refetches what the change invalidates. */
  followUp?: (queryClient: QueryClient, answer: Answer) => unknown;
}

/** For steps after the answer. An error in one is only reported, so that an accepted change still ends as a success. */
export async function runReportingErrors<Result>(step: () => Result): Promise<Awaited<Result> | undefined> {
  try {
    return await step();
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

/** Meanwhile the browser asks before it closes or reloads the page. */
async function sendHoldingPage<Answer>(send: Send<Answer>) {
  const release = holdPage();
  try {
    return await send();
  } finally {
    release();
  }
}

async function sendAndFollowUp<Answer>(
  queryClient: QueryClient,
  invalidated: readonly ServiceName[],
  { send, followUp }: Sending<Answer>,
): Promise<Outcome<Answer>> {
  const hasLoginEnded = watchLoginEnd();
  const { isConnected: wasConnected } = networkState$.get();
  try {
    const answer = await sendHoldingPage(send);
    if (answer === NOTHING_SENT || hasLoginEnded()) return { status: 'nothing to tell' };
    await runReportingErrors(() => followUp?.(queryClient, answer));
    refetchAfterChange(queryClient, invalidated);
    return { status: 'done', answer };
  } catch (error) {
    if (isUnconfirmed(error) || hasLoginEnded()) return { status: 'nothing to tell' };
    refetchAfterChange(queryClient, invalidated);
    return { status: 'failed', ...describeRefusal(error, wasConnected) };
  }
}

/**
 * Sends a change and refetches what it invalidates, also after a failure: the change may have reached the service. Nothing
 * is sent while another tab of the browser changes the same.
 */
export async function sendNow<Answer>(
  queryClient: QueryClient,
  changed: ChangedThing,
  invalidated: readonly ServiceName[],
  sending: Sending<Answer>,
): Promise<Outcome<Answer>> {
  const outcome = await runInOneTab(`change of ${changed}`, () =>
    sendAndFollowUp(queryClient, invalidated, sending),
  );
  return outcome ?? { status: 'failed', ...sentInOtherTab() };
}
