import type { Customer } from '@/api-client/shared-types';
import { formatDisplayFullAddress, getCustomerDisplayName, getInitials } from '@/core/format/names';
import { getString } from '@/core/texts/getString';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { makeLoadingAvatarCard } from '@/screens/shared/makeLoadingAvatarCard';
import { makeReadErrorCard } from '@/screens/shared/makeReadErrorCard';

interface CustomerRead {
  data?: Customer;
  error: unknown;
  refetch: () => unknown;
}

interface Users {
  /** Nothing until somebody is chosen. */
  newUser?: CustomerRead;
  currentUser: CustomerRead;
  onChoose?: () => void;
}

function makeUserCard(key: string, { data, error, refetch }: CustomerRead, onPress?: () => void) {
  if (data) {
    return makeAvatarCard({
      title: getCustomerDisplayName(data),
      initials: getInitials(data),
      tagline: formatDisplayFullAddress(data, 'RESIDENCE'),
      key,
      onPress,
      interactiveIcon: 'EditIcon',
    });
  }
  if (error) return makeReadErrorCard(error, refetch, { key: `${key}_error` });
  return makeLoadingAvatarCard(key);
}

const makeEmptyCard = (onPress?: () => void) =>
  makeScreenStack(
    [
      {
        onPress,
        blocks: [
          {
            type: 'titleDescription',
            key: 'select_customer',
            props: {
              title: getString('change_user_no_user'),
              description: getString('change_user_action_title'),
              isInteractive: true,
            },
          },
        ],
      },
    ],
    'select_customer_card',
  );

export const makeChangeUserSections = ({ newUser, currentUser, onChoose }: Users): ScreenSection[] => [
  {
    type: 'title',
    key: 'new_user',
    title: getString('change_user_new_user'),
    data: [newUser ? makeUserCard('new_user', newUser, onChoose) : makeEmptyCard(onChoose)],
  },
  {
    type: 'title',
    key: 'old_user',
    title: getString('change_user_old_user'),
    data: [makeUserCard('old_user', currentUser)],
  },
];

interface Confirmation {
  terms: string;
  /** The subscription may have terms of its own. */
  isLoading: boolean;
  hasAccepted: boolean;
  onAccept: () => void;
  onOpenLink: (url: string) => void;
  isBusy: boolean;
  canConfirm: boolean;
  onConfirm: () => void;
}

export function makeChangeUserFooter(confirmation: Confirmation): ContentItem {
  const { terms, isLoading, hasAccepted, onAccept, onOpenLink, isBusy, canConfirm, onConfirm } = confirmation;
  return makeScreenStack(
    [
      {
        blocks: [
          {
            type: 'termsAndConditions',
            key: 'terms',
            isLoading,
            props: {
              html: terms,
              checked: hasAccepted,
              disabled: isBusy,
              onPress: onAccept,
              onHTMLLinkPress: onOpenLink,
            },
          },
        ],
      },
      {
        blocks: [
          isBusy
            ? { type: 'activityIndicator', key: 'changing', props: { size: 'small' } }
            : {
                type: 'canvasButtonFixed',
                key: 'accept_button',
                props: {
                  type: 'primary',
                  label: getString('generic_confirm'),
                  disabled: isLoading || !canConfirm,
                  onPress: onConfirm,
                },
              },
        ],
      },
    ],
    'change_user_confirm_footer',
    { canvas: true },
  );
}
