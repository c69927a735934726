import type { QueryState } from '@/core/cache/freshness';
import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { makeLoadingAvatarCard } from '@/screens/shared/cards/makeLoadingAvatarCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeNoNumbersCard } from '../model/makeNoNumbersCard';
import type { MobileSubscriptionWithUser } from '../model/useGetMobileSubscriptionsWithUser';

interface Family {
  data?: MobileSubscriptionWithUser[];
  answers: readonly QueryState[];
  isPending: boolean;
  error?: unknown;
  onRetry: () => unknown;
  onOpenSubscription: (msisdn: string) => void;
  onOpenFeature: (msisdn: string) => void;
}

function makeMembers({ data = [], onOpenSubscription }: Family): ContentItem[] {
  const isMember = ({ roles }: MobileSubscriptionWithUser) =>
    roles.includes('OWNER') && !roles.includes('USER');
  return data.filter(isMember).map(({ msisdn, name, user }) =>
    makeAvatarCard({
      title: user.firstName || getCustomerDisplayName(user) || formatMsisdn(msisdn),
      initials: getInitials(user),
      tagline: name,
      key: msisdn,
      onPress: msisdn ? () => onOpenSubscription(msisdn) : undefined,
    }),
  );
}

const makeSharedServices = ({ data = [], onOpenFeature }: Family): ContentItem[] =>
  data.flatMap(({ msisdn, roles, promotedFeature }) => {
    if (!promotedFeature || !(roles.includes('OWNER') || roles.includes('PAYER'))) return [];
    const { header = '', shortDescription, urlToSmallImage } = promotedFeature;
    return makeProductIconCard(header, {
      productIcon: 'FallbackVeltrumSpecificIcon',
      tagline: shortDescription,
      key: [header, shortDescription, msisdn].join('_'),
      onPress: () => onOpenFeature(msisdn),
      productIconUri: urlToSmallImage,
    });
  });

/**
 * The users of the customer's subscriptions, and the benefits that the subscriptions share. Empty sections are
 * left out.
 */
export function makeFamilyContent(family: Family): ScreenSection[] {
  const { answers, isPending, error, onRetry } = family;
  const sections: ScreenSection[] = [
    { key: 'members', title: getString('family_overview_section_members'), data: makeMembers(family) },
    {
      key: 'shared_services',
      title: getString('family_overview_section_shared_services'),
      data: makeSharedServices(family),
    },
  ];
  const filled = sections.filter((section) => section.data.length > 0);
  if (!filled.length) {
    const loading = ['first', 'second'].map(makeLoadingAvatarCard);
    const data = makeMissingContent(answers, { isBusy: isPending, loading, none: makeNoNumbersCard });
    return [{ key: 'empty', data }];
  }
  // Also below those who could be read: somebody may be missing.
  if (error) filled.push({ key: 'error', data: [makeReadErrorCard(error, onRetry)] });
  return filled;
}
