import type { Fault } from '../operator/phones';

export type Faults = Record<string, Fault>;
export interface Operation {
  name: string;
  /** Its method and path. */
  about: string;
}

async function request<Answer>(path: string, changes?: object): Promise<Answer> {
  const response = await fetch(`/operator/${path}`, {
    ...(changes && { method: 'PATCH', body: JSON.stringify(changes) }),
  });
  if (!response.ok) throw new Error(`The operator answered with status ${response.status}`);
  return response.json();
}

export const getOperations = () => request<Operation[]>('operations');
export const getFaults = () => request<Faults>('faults');
/** Null takes a fault away. */
export const changeFaults = (changes: Record<string, Fault | null>) => request<Faults>('faults', changes);

/** Forgets what this browser has changed in its people's records, and all faults. */
export const resetOperator = () => fetch('/operator/reset', { method: 'POST' });
