import type { onChangeInOtherTab as Shared } from './otherTabs';

export const onChangeInOtherTab: typeof Shared = (preference, listener) => {
  const follow = ({ key, newValue }: StorageEvent) => {
    // Without a key the whole store was emptied.
    if (key === `preference:${preference}` || key === null) listener(newValue);
  };
  window.addEventListener('storage', follow);
  return () => window.removeEventListener('storage', follow);
};
