import { useState } from 'react';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import { useTitle } from '@/framework/navigation/useTitle';
import { remoteConfigService } from '@/platform/remoteConfig';
import { makeDeveloperCard } from '../makeDeveloperCard';

const readLinks = () =>
  Object.entries(remoteConfigService.getAll())
    .filter(([key]) => key.toLowerCase().startsWith('url'))
    .map(([key, value]) => ({ key, link: value.asString() }))
    .sort((one, other) => one.key.localeCompare(other.key, 'en'));

/** A template, or JSON. */
const hasPlaceholder = (link: string) => /\{.*\}/.test(link);

/** The addresses that the operator configures. */
export function AppConfigLinksScreen() {
  const [links] = useState(readLinks);
  const openLink = useTrustedLinkOpener();
  useTitle(remoteText('RemoteConfigSystemName'));
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          data: links.map(({ key, link }) => {
            const isOpenable = !hasPlaceholder(link);
            return makeDeveloperCard(
              key,
              [
                {
                  type: 'titleTagline',
                  key: 'title',
                  props: { title: key, tagline: link, isInteractive: isOpenable },
                },
              ],
              isOpenable ? () => openLink(link) : undefined,
            );
          }),
        },
      ])}
    />
  );
}
