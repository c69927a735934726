import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeProductIconCard } from '@/framework/layouts/cards/makeProductIconCard';
import { makeLoadingAvatarCard } from '@/screens/shared/makeLoadingAvatarCard';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';
import type { MobileSubscriptionWithUser } from '../model/useGetMobileSubscriptionsWithUser';

interface Family {
  data?: MobileSubscriptionWithUser[];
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
  const { data, isPending, error, onRetry } = family;
  if (!data && isPending) {
    return [{ key: 'loading', data: ['first', 'second'].map(makeLoadingAvatarCard) }];
  }
  const sections: ScreenSection[] = [
    { key: 'members', title: getString('family_overview_section_members'), data: makeMembers(family) },
    {
      key: 'shared_services',
      title: getString('family_overview_section_shared_services'),
      data: makeSharedServices(family),
    },
  ];
  const filled = sections.filter((section) => section.data.length > 0);
  // Also below those who could be read: somebody may be missing.
  if (error) filled.push({ key: 'error', data: [makeReadErrorCard(error, onRetry)] });
  if (filled.length) return filled;
  const title = getString('birthday_screen_no_subscriptions_card_title');
  const description = getString('birthday_screen_no_subscriptions_card_description');
  return [{ key: 'empty', data: [makeFeedbackCard(title, description, 'info')] }];
}
