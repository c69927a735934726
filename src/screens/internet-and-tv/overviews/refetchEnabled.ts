import { refetchOnce } from '@/screens/shared/reading/queryState';

/** By itself, `refetch` would also send the requests of disabled queries. */
export const refetchEnabled = (queries: ({ isEnabled: boolean } & Parameters<typeof refetchOnce>[0])[]) =>
  Promise.allSettled(queries.filter(({ isEnabled }) => isEnabled).map(refetchOnce));
