import type * as shared from './otherTabs';

export const onChangeInOtherTab: typeof shared.onChangeInOtherTab = (preference, listener) => {
  const follow = ({ key, newValue }: StorageEvent) => {
    // Without a key the whole store was emptied.
    if (key === `preference:${preference}` || key === null) listener(newValue);
  };
  window.addEventListener('storage', follow);
  return () => window.removeEventListener('storage', follow);
};

export const runInOneTab: typeof shared.runInOneTab = (name, task) => {
  // A browser has locks on secure pages only.
  if (!('locks' in navigator)) return task();
  return navigator.locks.request(name, { ifAvailable: true }, (lock) => (lock ? task() : undefined));
};

// One for both ways: a channel doesn't hear what it sends itself.
const channel = new BroadcastChannel('outdated');

export const tellOtherTabs: typeof shared.tellOtherTabs = (services) => channel.postMessage(services);

export const onOutdatedInOtherTab: typeof shared.onOutdatedInOtherTab = (listener) => {
  const follow = ({ data }: MessageEvent) => listener(data);
  channel.addEventListener('message', follow);
  return () => channel.removeEventListener('message', follow);
};
