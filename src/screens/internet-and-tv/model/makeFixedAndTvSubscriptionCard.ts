import { getString } from '@/core/texts/getString';
import type { ProductIconName } from '@/design-system/product-icons';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem, StackSlot } from '@/framework/content/types';
import { makeExpandableSlot } from '@/screens/shared/cards/makeExpandableSlot';
import type { StatusColour } from './fixedLocations';

interface SubscriptionName {
  id: string;
  title: string;
  name: string;
}

export type PressedSubscription =
  { type: 'project' | 'fixed' | 'tv'; id: string } | { type: 'fmbb'; id: string; msisdn: string };

export interface FixedAndTvSubscriptionCard {
  key: string;
  name: string;
  address: string;
  type: 'all' | 'tv' | 'fixed';
  /** Only mobile broadband has a number. */
  fixedSubscriptionNames: (SubscriptionName & { msisdn?: string })[];
  tvSubscriptionsNames: SubscriptionName[];
  /** An installation that is on order. */
  projectInfo?: SubscriptionName & { status: { label: string; status: StatusColour } };
  expanded: boolean;
  onExpand: () => void;
  onPressSubscripiton: (subscription: PressedSubscription) => void;
}

const icons: Record<FixedAndTvSubscriptionCard['type'], ProductIconName> = {
  all: 'JorvoSetIcon',
  tv: 'JorvoIcon',
  fixed: 'WiFiModemIcon',
};

/** What the customer has at one address. Of more than two subscriptions the others show when it is expanded. */
export function makeFixedAndTvSubscriptionCard(card: FixedAndTvSubscriptionCard): StackItem {
  const { key, name, address, type, projectInfo, expanded, onExpand, onPressSubscripiton } = card;

  const makeRow = (subscription: SubscriptionName, pressed: PressedSubscription): StackSlot => ({
    onPress: () => onPressSubscripiton(pressed),
    blocks: [
      {
        type: 'titleTagline',
        key: `${key}_${pressed.type}_${subscription.id}`,
        props: { title: subscription.title, tagline: subscription.name, isInteractive: true },
      },
    ],
  });
  const internet = card.fixedSubscriptionNames.map((subscription) => {
    const { id, msisdn } = subscription;
    return makeRow(subscription, msisdn ? { type: 'fmbb', id, msisdn } : { type: 'fixed', id });
  });
  const tv = card.tvSubscriptionsNames.map((subscription) =>
    makeRow(subscription, { type: 'tv', id: subscription.id }),
  );
  const internetAtFirst = tv.length ? 1 : 2;
  const tvAtFirst = internet.length ? 1 : 2;
  const others = [...internet.slice(internetAtFirst), ...tv.slice(tvAtFirst)];

  const slots: StackSlot[] = [
    {
      blocks: [
        {
          type: 'productIcon',
          key: `${key}_header`,
          props: { title: name, tagline: address, isInteractive: false, productIcon: icons[type] },
        },
      ],
    },
  ];
  if (projectInfo) {
    const project = makeRow(projectInfo, { type: 'project', id: projectInfo.id });
    const props = { ...projectInfo.status, size: 'S', showIcon: true } as const;
    project.blocks.push({ type: 'statusTag', key: `${key}_project_status`, props });
    slots.push(project);
  }
  slots.push(...internet.slice(0, internetAtFirst), ...tv.slice(0, tvAtFirst));
  if (others.length) {
    slots.push(
      makeExpandableSlot({
        key: `${key}_accordion`,
        title: expanded
          ? getString('generic_show_less')
          : getString('generic_show_value_more__format', { value: others.length }),
        isExpanded: expanded,
        onToggle: onExpand,
      }),
    );
    if (expanded) slots.push(...others);
  }
  return makeScreenStack(slots, key);
}

export function makeLoadingFixedAndTvSubscriptionCard({ key }: { key: string }): StackItem {
  const props = { title: getString('generic_loading'), tagline: '', isInteractive: false };
  const productIcon = 'FallbackVeltrumSpecificIcon';
  return makeScreenStack(
    [
      { blocks: [{ type: 'productIcon', key: `${key}_header`, props: { ...props, productIcon } }] },
      { blocks: [{ type: 'titleTagline', key: `${key}_row`, props }] },
    ],
    key,
    { isLoading: true },
  );
}
