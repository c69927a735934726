import type { Customer } from '@/api-client/shared-types';
import { formatDisplayFullAddress, getCustomerDisplayName, getInitials } from '@/core/format/names';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ScreenSection } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';
import { makeLoadingAvatarCard } from '@/screens/shared/cards/makeLoadingAvatarCard';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';

interface CustomerRead {
  data?: Customer;
  error: unknown;
  refetch: () => unknown;
}

interface Users {
  /** Nothing until somebody is chosen. */
  newUser?: CustomerRead;
  /** Nothing where nobody uses the number yet. */
  currentUser?: CustomerRead;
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
    key: 'new_user',
    title: getString('change_user_new_user'),
    data: [newUser ? makeUserCard('new_user', newUser, onChoose) : makeEmptyCard(onChoose)],
  },
  {
    key: 'old_user',
    title: getString('change_user_old_user'),
    data: [currentUser && makeUserCard('old_user', currentUser)],
  },
];
