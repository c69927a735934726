import type { Query, QueryClient } from '@tanstack/react-query';
import { millisecondsInMinute, millisecondsInSecond } from 'date-fns/constants';
import { changeTime } from '@/api-client/changeTime';
import type { ServiceName } from '@/api-client/serviceName';
import { watchLoginEnd } from '@/core/atLoginEnd';
import { wait } from '@/core/wait';
import { tellOtherTabs } from '@/platform/otherTabs';
import { noteOwnChange } from './freshness';

/** The service carries out a change some time after accepting it, so its answers are read a second time. */
export const secondReadDelay = (changeTime + 1) * millisecondsInSecond;
/** Long enough for a last read after an optimistic update has ended: until then, the page shows the change as under way. */
const longestPause = 4 * millisecondsInMinute;

const statesUnderWay: readonly unknown[] = [
  'NEW_OPEN',
  'CHANGE_ALTER',
  'REMOVE_CANCEL',
  'ACTIVE_ORDER',
  // Of a SIM card that is being blocked or opened.
  'ADDING',
  'REMOVING',
];

/** Whether an answer tells of a change that the service hasn't carried out yet. */
function isUnderWay(answer: unknown): boolean {
  if (typeof answer !== 'object' || answer === null) return false;
  const { status, orderStatus, pendingOrder } = answer as Record<string, unknown>;
  const isOrderUnderWay = statesUnderWay.includes(status) || statesUnderWay.includes(orderStatus);
  return isOrderUnderWay || pendingOrder === true || Object.values(answer).some(isUnderWay);
}

export const isOfService =
  (services: readonly string[]) =>
  ({ queryKey: [path] }: Pick<Query, 'queryKey'>): boolean =>
    typeof path === 'string' && services.some((name) => path.startsWith(`/${name}/`));

/** Invalidates what these services have answered. Visible answers are read at once, the others when a screen needs them. */
export function invalidateServices(queryClient: QueryClient, services: readonly string[]): Promise<void> {
  const predicate = isOfService(services);
  // By itself a first read that is under way would go on, and bring an answer from before.
  void queryClient.cancelQueries({
    predicate: (query) => query.state.data === undefined && predicate(query),
  });
  return queryClient.invalidateQueries({ predicate });
}

/**
 * Reads the answers of these services again: at once, when the change should have been carried out, once more for a
 * service that takes longer, and at growing intervals as long as an answer on the screen tells that it is under way.
 */
export async function refetchInThisTab(queryClient: QueryClient, services: readonly string[]): Promise<void> {
  if (!services.length) return;
  const hasLoginEnded = watchLoginEnd();
  noteOwnChange();
  void invalidateServices(queryClient, services);
  for (let pause = secondReadDelay; pause < longestPause; pause *= 2) {
    await wait(pause);
    if (hasLoginEnded()) return;
    await invalidateServices(queryClient, services);
    const shown = queryClient.getQueryCache().findAll({ type: 'active', predicate: isOfService(services) });
    if (pause > secondReadDelay && !shown.some(({ state }) => isUnderWay(state.data))) return;
  }
}

/** For after a change that these services may have accepted. The browser's other tabs read their answers again, too. */
export function refetchAfterChange(queryClient: QueryClient, services: readonly ServiceName[]): void {
  tellOtherTabs(services);
  void refetchInThisTab(queryClient, services);
}
