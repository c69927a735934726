import type { HoldPage } from './types';

let holds = 0;

const askFirst = (event: BeforeUnloadEvent) => event.preventDefault();

/** For a page that must end, whatever it is doing. */
export const releasePage = () => window.removeEventListener('beforeunload', askFirst);

export const holdPage: HoldPage = () => {
  holds += 1;
  window.addEventListener('beforeunload', askFirst);
  return () => {
    holds -= 1;
    if (!holds) window.removeEventListener('beforeunload', askFirst);
  };
};
