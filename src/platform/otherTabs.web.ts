import type * as shared from './otherTabs';

function onStored(storageKey: string, listener: (text: string | null) => void) {
  const follow = ({ key, newValue }: StorageEvent) => {
    // Without a key the whole store was emptied.
    if (key === storageKey || key === null) listener(newValue);
  };
  window.addEventListener('storage', follow);
  return () => window.removeEventListener('storage', follow);
}

export const onChangeInOtherTab: typeof shared.onChangeInOtherTab = (preference, listener) =>
  onStored(`preference:${preference}`, listener);

export const onStoreChangeInOtherTab: typeof shared.onStoreChangeInOtherTab = (key, listener) =>
  onStored(`store:${key}`, () => listener());

export const runInOneTab: typeof shared.runInOneTab = (name, task) => {
  // A browser has locks on secure pages only.
  if (!('locks' in navigator)) return task();
  return navigator.locks.request(name, { ifAvailable: true }, (lock) => (lock ? task() : undefined));
};

// One for both ways: a channel doesn't hear what it sends itself.
const channel = new BroadcastChannel('outdated');

export const tellOtherTabs: typeof shared.tellOtherTabs = (services) => channel.postMessage(services);

export const onInvalidatedInOtherTab: typeof shared.onInvalidatedInOtherTab = (listener) => {
  const follow = ({ data }: MessageEvent) => listener(data);
  channel.addEventListener('message', follow);
  return () => channel.removeEventListener('message', follow);
};
