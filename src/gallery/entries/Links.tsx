import type { ComponentType } from 'react';
import { Link, type LinkProps, LoadingLink } from '@/design-system/components/Link';
import { LinkGroupItem, LoadingLinkGroupItem } from '@/design-system/components/LinkGroupItem';
import { LinkListItem, LoadingLinkListItem } from '@/design-system/components/LinkListItem';
import { View } from '@/design-system/elements/View';
import { withKeys } from '@/design-system/elements/withKeys';
import type { Example } from '../types';

const onPress = () => {};
const links: LinkProps[] = [
  { text: 'Se hele fakturaen', onPress },
  { text: 'Les mer på nettsiden', onPress, icon: 'ExternalLinkIcon' },
  { text: 'Sperr SIM-kort', onPress, icon: 'LockOutlineClosedIcon', iconPlacement: 'left', size: 'S' },
  {
    text: 'Slik fungerer personvernet når du bruker tjenestene våre på reise',
    onPress,
    icon: 'ChevronRightIcon',
  },
  { text: 'Ikke tilgjengelig', onPress, icon: 'ChevronRightIcon', disabled: true },
];

const all = (name: string, Kind: ComponentType<LinkProps>, Skeleton: ComponentType<LinkProps>): Example => ({
  name,
  draw: () => (
    <View style={{ gap: 16 }}>
      {withKeys(links).map(({ key, item }) => (
        <Kind key={key} {...item} />
      ))}
      {withKeys(links.slice(0, 3)).map(({ key, item }) => (
        <Skeleton key={key} {...item} />
      ))}
    </View>
  ),
});

export const examples: Example[] = [
  all('Link', Link, LoadingLink),
  all('LinkGroupItem', LinkGroupItem, LoadingLinkGroupItem),
  all('LinkListItem', LinkListItem, LoadingLinkListItem),
];
