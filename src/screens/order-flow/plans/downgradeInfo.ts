import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import * as z from 'zod/mini';
import { decode, parseJson, validArray } from '@/core/decoders';
import { remoteJson } from '@/core/remote-config/remoteConfig';
import { getTextLanguageForAPI } from '@/core/texts/getString';
import { parseRichText } from '@/design-system/components/parseRichText';

const addresses = z.object({ NO: z.optional(z.string()), EN: z.optional(z.string()) });

/** What the customers of a plan lose with each other plan; the ids are texts. */
const downgradeInfo = z.object({
  currentSubscription: z.string(),
  messages: validArray(z.object({ targetSubscription: z.string(), message: z.string() })),
});
export type DowngradeInfo = z.infer<typeof downgradeInfo>;
const notesDocument = z.object({ content: z.object({ notifications: validArray(downgradeInfo) }) });

async function fetchNotes(address: string): Promise<DowngradeInfo[]> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The downgrade notes answer ${response.status}`);
  return decode(notesDocument, parseJson(await response.text()))?.content.notifications ?? [];
}

/** The editors' notes. They are asked for without a login. */
export function useDowngradeInfo(): DowngradeInfo[] | undefined {
  const [address] = useState(() =>
    decode(addresses, remoteJson('URLDowngradeSubscriptionInfo'))?.[getTextLanguageForAPI()]?.trim(),
  );
  const { data } = useQuery({
    queryKey: ['change-subscription-downgrade-info', address],
    queryFn: () => fetchNotes(address ?? ''),
    staleTime: 3_600_000,
    enabled: !!address,
  });
  return data;
}

/** The marked-up note for a change between two plans, where something is lost. */
export const findDowngradeMessage = (
  notes: readonly DowngradeInfo[] | undefined,
  currentProductId: number | undefined,
  newProductId: number | undefined,
): string | undefined =>
  notes
    ?.find(({ currentSubscription }) => currentSubscription === String(currentProductId))
    ?.messages.find(({ targetSubscription }) => targetSubscription === String(newProductId))?.message;

/** One plain text for each entry or paragraph of a note. */
export const readEntries = (message: string): string[] =>
  parseRichText(message)
    .map(({ text }) => text)
    .join('')
    .split('\n')
    .map((line) => line.replace(/^• /, '').trim())
    .filter(Boolean);
