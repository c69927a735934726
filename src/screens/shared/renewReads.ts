import type { QueryClient } from '@tanstack/react-query';
import { millisecondsInMinute, millisecondsInSecond } from 'date-fns/constants';
import { changeTime } from '@/api-client/changeTime';
import type { ServiceName } from '@/api-client/serviceName';
import { watchLoginEnd } from '@/core/atLoginEnd';
import { noteOwnChange } from '@/core/cache/freshness';
import { isOfService, outdateReads } from '@/core/cache/outdateReads';
import { wait } from '@/core/wait';
import { tellOtherTabs } from '@/platform/otherTabs';

/** The service carries out a change some time after accepting it, so outdated answers are read a second time. */
export const secondReadDelay = (changeTime + 1) * millisecondsInSecond;
/** Long enough for a last read after `holdChange` has ended: until then its page shows the change as under way. */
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

/** Whether an answer holds a change that the service hasn't carried out yet. */
function isUnderWay(answer: unknown): boolean {
  if (typeof answer !== 'object' || answer === null) return false;
  const { status, orderStatus, pendingOrder } = answer as Record<string, unknown>;
  const isOrderUnderWay = statesUnderWay.includes(status) || statesUnderWay.includes(orderStatus);
  return isOrderUnderWay || pendingOrder === true || Object.values(answer).some(isUnderWay);
}

/**
 * Reads anew what a change has outdated: at once, when it should have been carried out, once more for a service that
 * takes longer, and at growing intervals as long as an answer on the screen says that it is still under way.
 */
export async function followChange(queryClient: QueryClient, services: readonly string[]): Promise<void> {
  if (!services.length) return;
  const hasLoginEnded = watchLoginEnd();
  noteOwnChange();
  void outdateReads(queryClient, services);
  for (let pause = secondReadDelay; pause < longestPause; pause *= 2) {
    await wait(pause);
    if (hasLoginEnded()) return;
    await outdateReads(queryClient, services);
    const shown = queryClient.getQueryCache().findAll({ type: 'active', predicate: isOfService(services) });
    if (pause > secondReadDelay && !shown.some(({ state }) => isUnderWay(state.data))) return;
  }
}

/** Has all answers of these services read anew, here and in the browser's other tabs. */
export function renewReads(queryClient: QueryClient, services: readonly ServiceName[]): void {
  tellOtherTabs(services);
  void followChange(queryClient, services);
}
