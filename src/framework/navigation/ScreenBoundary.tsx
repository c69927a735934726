import type { ReactNode } from 'react';
import { Boundary } from '@/core/Boundary';
import { useFreshReads } from '@/core/cache/useFreshReads';
import { getString } from '@/core/texts/getString';
import { Button } from '@/design-system/components/Button';
import { Message } from './Message';

function Failure({ retry }: { retry: () => void }) {
  const resetReads = useFreshReads();
  const tryAgain = () => {
    resetReads();
    retry();
  };
  return (
    <Message icon="WarningCircleOutlineIcon" title={getString('generic_something_went_wrong')}>
      <Button type="secondary" label={getString('generic_try_again')} onPress={tryAgain} />
    </Message>
  );
}

/** Keeps a screen's failure to that screen: the others, the header and the tabs still work. */
export const ScreenBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary renderFailure={(retry) => <Failure retry={retry} />}>{children}</Boundary>
);
