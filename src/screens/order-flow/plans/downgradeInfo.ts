import { millisecondsInHour } from 'date-fns/constants';
import { useState } from 'react';
import * as z from 'zod/mini';
import { useRead } from '@/api-client/scheme/useRead';
import { decode, validArray } from '@/core/decoders';
import { isSameId } from '@/core/isSameId';
import { remoteJson } from '@/core/remote-config/remoteConfig';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { parseRichText } from '@/design-system/components/parseRichText';
import { fetchInTime } from '@/platform/fetchInTime';
import { isAwaited } from '@/screens/shared/reading/queryState';

const addresses = z.object({ NO: z.optional(z.string()), EN: z.optional(z.string()) });

/** What customers of one plan lose by changing to other plans. The product ids are strings. */
const downgradeInfo = z.object({
  currentSubscription: z.string(),
  messages: validArray(z.object({ targetSubscription: z.string(), message: z.string() })),
});
export type DowngradeInfo = z.infer<typeof downgradeInfo>;
const notesDocument = z.object({ content: z.object({ notifications: validArray(downgradeInfo) }) });

/** In milliseconds. No change of a plan waits longer for a note that may not exist. */
const longestWait = 10_000;

async function readNotes(response: Response): Promise<DowngradeInfo[]> {
  if (!response.ok) throw new Error(`The downgrade notes answer ${response.status}`);
  // On phones, `fetch` also returns a truncated body. `json()` then throws, rather than let it look as if nothing were
  // lost.
  return decode(notesDocument, await response.json())?.content.notifications ?? [];
}

/** Notes written by the operator's editors. Fetched without an access token. */
export function useDowngradeInfoFromVarpo() {
  const [address] = useState(() =>
    decode(addresses, remoteJson('URLDowngradeSubscriptionInfo'))?.[getTextLanguageForAPI()]?.trim(),
  );
  const query = useRead({
    queryKey: ['change-subscription-downgrade-info', address],
    queryFn: () => fetchInTime(address ?? '', longestWait, readNotes),
    staleTime: millisecondsInHour,
    enabled: !!address,
  });
  return {
    notes: query.data,
    /** Nobody knows yet whether a change needs a warning. */
    areNotesAwaited: query.isFetching && isAwaited(query),
  };
}

const getDowngradeInfoForCurrentSubscription = (
  notes: readonly DowngradeInfo[] | undefined,
  productId: number | undefined,
) => notes?.find(({ currentSubscription }) => isSameId(currentSubscription, productId));

const getDowngradeInfoMessage = (info: DowngradeInfo | undefined, newProductId: number | undefined) =>
  info?.messages.find(({ targetSubscription }) => isSameId(targetSubscription, newProductId))?.message;

/** What is lost by a change between two plans: one plain text for each entry or paragraph of the note on it. */
export function listLosses(
  notes: readonly DowngradeInfo[] | undefined,
  currentProductId: number | undefined,
  newProductId: number | undefined,
): string[] {
  const info = getDowngradeInfoForCurrentSubscription(notes, currentProductId);
  return parseRichText(getDowngradeInfoMessage(info, newProductId) ?? '')
    .map(({ text }) => text)
    .join('')
    .split('\n')
    .map((line) => line.replace(/^• /, '').trim())
    .filter(Boolean);
}
