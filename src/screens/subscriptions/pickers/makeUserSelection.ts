import type { Customer } from '@/api-client/shared-types';
import type { QueryState } from '@/core/cache/freshness';
import { formatDate } from '@/core/dates';
import { getCustomerDisplayName, getInitials } from '@/core/format/names';
import { getString } from '@/core/texts/getString';
import { makeButton, makeGroup } from '@/framework/content/commonItems';
import type { OptionalItem, ScreenSection } from '@/framework/content/types';
import { makeAvatarCard } from '@/framework/layouts/cards/makeAvatarCard';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { makeLoadingAvatarCard } from '@/screens/shared/cards/makeLoadingAvatarCard';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import type { Failure } from '@/screens/shared/reading/queryState';

const describeBirthDate = ({ birthDate }: Customer) =>
  birthDate ? `${getString('select_user_birthdate')} ${formatDate(birthDate)}` : '';

interface UserSelection {
  candidates: Customer[];
  answers: readonly QueryState[];
  isPending: boolean;
  error: Failure;
  onRetry: () => unknown;
  /** The logged-in customer. */
  ownUserId?: string;
  selectedUserId?: string;
  onSelect: (userId: string) => void;
  onAddUser: () => void;
}

function makeCandidateCard(customer: Customer, index: number, selection: UserSelection) {
  const { ownUserId, selectedUserId, onSelect } = selection;
  const { userId } = customer;
  const isSelected = userId === selectedUserId;
  const name = getCustomerDisplayName({ ...customer, middleName: undefined });
  return makeAvatarCard({
    title: userId === ownUserId ? `${name} (${getString('select_user_me')})` : name,
    initials: getInitials(customer),
    tagline: describeBirthDate(customer),
    key: `${userId}_${index}`,
    onPress: () => onSelect(userId),
    interactiveIcon: isSelected ? 'RadioButtonCheckedIcon' : 'RadioButtonUncheckedIcon',
    accessibilityRole: 'radio',
    accessibilityState: { checked: isSelected },
  });
}

function makeCandidates(selection: UserSelection): OptionalItem[] {
  const { candidates, answers, isPending, error, onRetry } = selection;
  if (isPending || !candidates.length)
    return makeMissingContent(answers, {
      isBusy: isPending,
      loading: ['first', 'second'].map(makeLoadingAvatarCard),
      none: () => makeFeedbackCard(getString('search_user_empty_title'), '', 'info'),
    });
  return [
    ...candidates.map((customer, index) => makeCandidateCard(customer, index, selection)),
    error && makeReadErrorCard(error, onRetry),
  ];
}

export const makeUserSelection = (selection: UserSelection): ScreenSection[] => [
  {
    key: 'candidates',
    title: getString('select_user_title'),
    data: [
      ...makeCandidates(selection),
      {
        type: 'canvasButtonDynamic',
        key: 'add_users_button',
        props: {
          type: 'secondary',
          alignment: 'right',
          label: getString('select_user_add_new_user'),
          onPress: selection.onAddUser,
        },
      },
    ],
  },
];

/** Names the choice once more, beside the button that hands it over. */
const makeChosenUser = (user: Customer | undefined): OptionalItem =>
  user && {
    type: 'titleTagline',
    key: 'selected_user_info',
    props: {
      title: user.firstName || getCustomerDisplayName(user),
      tagline: describeBirthDate(user),
      isInteractive: false,
    },
  };

export const makeConfirmation = (
  user: Customer | undefined,
  onConfirm: ((userId: string) => void) | undefined,
) =>
  makeGroup('canvas', [
    makeChosenUser(user),
    makeButton('confirm_user', {
      label: getString('generic_continue'),
      disabled: !user || !onConfirm,
      onPress: () => user && onConfirm?.(user.userId),
    }),
  ]);
