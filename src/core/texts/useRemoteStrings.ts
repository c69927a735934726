import { useEffect, useState } from 'react';
import { useRead } from '@/api-client/scheme/useRead';
import { remoteText } from '../remote-config/remoteConfig';
import { type RemoteTextTable, remoteStrings$ } from './getString';

async function fetchStrings(endpoint: string): Promise<unknown> {
  const response = await fetch(endpoint, { cache: 'no-cache' });
  if (!response.ok) throw new Error(await response.text());
  return response.json();
}

function isTextTable(data: unknown): data is RemoteTextTable {
  return typeof data === 'object' && data !== null && 'rows' in data;
}

/** Keeps the operator's own texts up to date. They show the next time a text is drawn. */
export function useRemoteStrings(): void {
  const [endpoint] = useState(() => remoteText('StringsEndpoint'));
  const { data, error } = useRead({ queryKey: ['lambda-strings'], queryFn: () => fetchStrings(endpoint) });
  useEffect(() => {
    if (!error && isTextTable(data)) remoteStrings$.set(data);
  }, [data, error]);
}
