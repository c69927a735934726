import type { MutationKey } from '@tanstack/react-query';
import type { RequestFunction } from '@/api-client/scheme/types';
import { queryClient } from './queryClient';

const isWrite = (value: unknown): value is RequestFunction<unknown[]> =>
  typeof value === 'function' && 'facts' in value && (value as RequestFunction).facts.method !== 'GET';

/** A saved write comes back without its function. This gives it back by its key; false when there is none. */
export async function reviveWrite(mutationKey: MutationKey | undefined): Promise<boolean> {
  if (!mutationKey) return false;
  const [api, { getMutationKey, makeMutationFunction }] = await Promise.all([
    import('@/api-client'),
    import('@/api-client/scheme/write'),
  ]);
  const write = Object.values(api).find(
    (value) => isWrite(value) && getMutationKey(value.facts.name)[0] === mutationKey[0],
  );
  if (!isWrite(write)) return false;
  queryClient.setMutationDefaults(mutationKey, { mutationFn: makeMutationFunction(write) });
  return true;
}
