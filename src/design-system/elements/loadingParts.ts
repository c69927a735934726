import { createContext, type Dispatch, type SetStateAction, useContext, useEffect } from 'react';

/** Counts what loads in a screen. Only phones count: browsers look into the page. */
export const LoadingParts = createContext<Dispatch<SetStateAction<number>> | undefined>(undefined);

/** For each grey bar and spinner. */
export function useLoadingPart(isLoading = true) {
  const count = useContext(LoadingParts);
  useEffect(() => {
    if (!count || !isLoading) return;
    count((parts) => parts + 1);
    return () => count((parts) => parts - 1);
  }, [count, isLoading]);
}
