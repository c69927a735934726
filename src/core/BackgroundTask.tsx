import type { ReactNode } from 'react';
import { Boundary } from './Boundary';
import { useResetAfterCrash } from './cache/useResetAfterCrash';
import { useAppState } from './useAppState';

function Crashed({ retry }: { retry: () => void }) {
  useResetAfterCrash();
  useAppState((state) => {
    if (state === 'active') retry();
  });
  return null;
}

/** Runs components that draw nothing. If one crashes, the app goes on without it until it comes to the front again. */
export const BackgroundTask = ({ children }: { children: ReactNode }) => (
  <Boundary renderFailure={(retry) => <Crashed retry={retry} />}>{children}</Boundary>
);
