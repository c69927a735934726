import type * as shared from './otherTabs';

export const onChangeInOtherTab: typeof shared.onChangeInOtherTab = (preference, listener) => {
  const follow = ({ key, newValue }: StorageEvent) => {
    // Without a key the whole store was emptied.
    if (key === `preference:${preference}` || key === null) listener(newValue);
  };
  window.addEventListener('storage', follow);
  return () => window.removeEventListener('storage', follow);
};

const channelName = 'outdated';

export const tellOtherTabs: typeof shared.tellOtherTabs = (services) => {
  const channel = new BroadcastChannel(channelName);
  channel.postMessage(services);
  channel.close();
};

export const onOutdatedInOtherTab: typeof shared.onOutdatedInOtherTab = (listener) => {
  const channel = new BroadcastChannel(channelName);
  channel.addEventListener('message', ({ data }) => listener(data));
  return () => channel.close();
};
