import type { LeakedAsset, LeaksByDomain } from '@/api-client/services/ru-ruriv/types';
import { getString } from '@/core/texts/getString';
import { makeCard } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, StackItem } from '@/framework/content/types';
import { makeExpandableSlot } from '@/screens/shared/cards/makeExpandableSlot';
import { getAssetTypeIcon, getAssetTypeText } from './assetTypes';

/** Ids of the leaks at these sites, which the customer acknowledges by archiving them. */
export const getMatchIds = ({ domains }: Pick<LeaksByDomain, 'domains'>): ReadonlySet<string> =>
  new Set(domains.flatMap(({ matchIds = [] }) => matchIds));

/** Of some leaks only the site is known, not what it lost. */
export const hasLeaks = ({ assets = [], domains = [] }: Partial<LeaksByDomain>): boolean =>
  assets.length > 0 || getMatchIds({ domains }).size > 0;

/** Something that leaked. As long as the customer hasn't archived it, it counts as new. */
export function makeCompromisedAssetCard(
  { type, text = '', matchIds = [] }: LeakedAsset,
  key: string,
  unreadMatchIds: ReadonlySet<string>,
  { openNewBreaches, openArchive }: { openNewBreaches: () => void; openArchive: () => void },
): StackItem {
  const isNew = matchIds.some((id) => unreadMatchIds.has(id));
  return makeScreenStack(
    [
      {
        onPress: isNew ? openNewBreaches : openArchive,
        blocks: [
          {
            type: 'circleIcon',
            key: `${key}_type`,
            props: {
              icon: getAssetTypeIcon(type),
              title: getAssetTypeText(type) ?? '',
              tagline:
                type === 'PasswordComponent' && text
                  ? getString('lukamo_assetType_passwordComponents_text__format', { components: text })
                  : text,
              isInteractive: true,
            },
          },
          isNew && {
            type: 'statusTag',
            key: `${key}_status`,
            props: {
              label: getString('nuvelId_details_monitored_object_breached'),
              status: 'critical',
              size: 'S',
              showIcon: true,
            },
          },
        ],
      },
    ],
    key,
  );
}

interface DomainBreach {
  sourceId: string;
  title: string;
  tagline?: string;
  assets: LeakedAsset[];
  isExpanded: boolean;
  onToggle: () => void;
}

/** A site, and what has leaked from it. For some sites only their name is known. */
export function makeDomainBreachOverviewCard(breach: DomainBreach): StackItem {
  const { sourceId, title, tagline, assets, isExpanded, onToggle } = breach;
  if (!assets.length)
    return makeCard(sourceId, [
      {
        type: 'titleTagline',
        key: `${sourceId}_title`,
        props: { title, tagline, isInteractive: false },
      },
    ]);
  const details: ContentItem[] = [
    {
      type: 'titleText',
      key: `${sourceId}_details`,
      props: { title: getString('lukamo_compromised_information') },
    },
    ...assets.map(
      ({ type, text }, index): ContentItem => ({
        type: 'descriptionInfo',
        key: `${sourceId}_asset_${index}`,
        props: { description: getAssetTypeText(type) ?? '', info: text },
      }),
    ),
  ];
  return makeScreenStack(
    [
      makeExpandableSlot({ key: `${sourceId}_title`, title, tagline, isExpanded, onToggle }),
      { blocks: isExpanded ? details : [] },
    ],
    sourceId,
  );
}
