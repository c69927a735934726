import type { CircleNumber, PrepaidCallCircle } from '@/api-client/services/mobile-subscription/types';
import type { QueryState } from '@/core/cache/freshness';
import { formatDate, hasEnd } from '@/core/dates';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { lookupText } from '@/core/prices';
import { getString, type TextKey } from '@/core/texts/getString';
import { makeButton, makeCard, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { describeNone } from '@/screens/shared/reading/checkNone';
import type { useAddToCallCircle } from './useAddToCallCircle';
import type { useCircleContacts } from './useCircleContacts';

interface CallCircle {
  circle?: PrepaidCallCircle;
  answer: QueryState;
  /** Only the owner may change the circle. */
  canModify: boolean;
  /** What the phone's contacts call the numbers. */
  names: Record<string, string | undefined>;
  onRemove: (numberToRemove: string) => void;
  contacts: ReturnType<typeof useCircleContacts>;
  onManagePermissions: () => void;
}

function makeRefusalCard(key: string, description: TextKey, { onManagePermissions }: CallCircle) {
  const action = { label: getString('generic_manage_permissions'), action: onManagePermissions };
  return makeFeedbackCard(
    getString('CallCircleScreen:contacts_permission_error_title'),
    getString(description),
    'warning',
    { key, primaryAction: action },
  );
}

export function makeCircleInfo(circle: PrepaidCallCircle | undefined, readMore?: () => void): ScreenSection {
  const description = lookupText(circle?.texts, 'PRODUCT_DESCRIPTION');
  const name = circle && (circle.name || getString('CallCircleScreen:screen_title'));
  return {
    key: 'info',
    data: [
      description && makeText('description', description),
      readMore &&
        name && {
          type: 'canvasButtonDynamic',
          key: 'read_more_button',
          props: {
            type: 'tertiary',
            alignment: 'left',
            label: getString('generic_read_more_about_name', { name }),
            onPress: readMore,
          },
        },
    ],
  };
}

/** The form for a new number, while there is room for one. */
export function makeAddNumber(
  callCircle: CallCircle,
  { text, type, error, isOrdering, isValid, add }: ReturnType<typeof useAddToCallCircle>,
): ScreenSection[] {
  const { circle, canModify, contacts } = callCircle;
  const isFull = circle !== undefined && (circle.numbers ?? []).length >= circle.sizeOfCallCircle;
  if (!canModify || isFull) return [];
  const isRefused = contacts.isRefusedFor('add');
  return [
    {
      key: 'add_number',
      title: getString('generic_add_number'),
      data: [
        {
          type: 'textField',
          key: 'add_text_field',
          props: {
            label: getString('form_field_phone_number_label'),
            placeholder: getString('CallCircleScreen:phone_number_hint'),
            size: 'M',
            autoComplete: 'off',
            keyboardType: 'phone-pad',
            value: text,
            onChangeText: type,
            hint: error
              ? { type: 'error', message: error }
              : { type: 'info', message: getString('CallCircleScreen:phone_number_hint') },
          },
        },
        !isOrdering && {
          type: 'filledButtonBlock',
          key: 'add_from_contacts_button',
          props: {
            variant: 'left',
            secondaryTitle: getString('CallCircleScreen:add_from_contacts_action'),
            secondaryOnPress: contacts.addFromContacts,
            secondaryDisabled: isRefused,
          },
        },
        isRefused &&
          makeRefusalCard(
            'feedback_card_add_contacts',
            'CallCircleScreen:add_contacts_permission_error_description',
            callCircle,
          ),
        isOrdering
          ? makeSpinner('adding')
          : makeButton('add_button', { label: getString('generic_add'), disabled: !isValid, onPress: add }),
      ],
    },
  ];
}

function makeNumber(
  { msisdn, locked, unlocksAt }: CircleNumber,
  { canModify, names, onRemove }: CallCircle,
): ContentItem {
  const number = formatMsisdn(msisdn);
  const name = names[msisdn];
  const removal =
    hasEnd(unlocksAt) && canModify
      ? getString('CallCircleScreen:can_be_removed__format', { date: formatDate(unlocksAt) })
      : undefined;
  const canBeRemoved = canModify && !locked;
  return makeScreenStack(
    [
      {
        onPress: canBeRemoved ? () => onRemove(msisdn) : undefined,
        accessibilityLabel: canBeRemoved ? `${name ?? number}, ${getString('generic_remove')}` : undefined,
        blocks: [
          {
            type: 'titleTagline',
            key: `${msisdn}_row`,
            props: {
              title: name ?? number,
              tagline: [name && name !== number && number, removal].filter(Boolean).join(' '),
              isInteractive: canBeRemoved,
              interactiveIcon: 'TrashcanIcon',
            },
          },
        ],
      },
    ],
    msisdn,
  );
}

export const makeLoadingNumber = (key: string) =>
  makeCard({ key, isLoading: true }, [
    {
      type: 'titleTagline',
      key: `${key}_row`,
      props: { title: getString('generic_loading'), tagline: getString('generic_loading') },
    },
  ]);

/** The numbers of the circle, and how many places they take. */
export function makeNumbers(callCircle: CallCircle): ScreenSection {
  const { circle, answer, contacts } = callCircle;
  const { numbers = [], sizeOfCallCircle } = circle ?? {};
  const isRefused = contacts.isRefusedFor('showNames');
  const quota = getString('CallCircleScreen:quota__format', {
    used: numbers.length,
    capacity: sizeOfCallCircle,
  });
  return {
    key: 'list',
    data: [
      circle && {
        type: 'detailsText',
        key: 'quota',
        props: { details: numbers.length ? quota : describeNone(answer, () => quota) },
      },
      ...numbers.map((entry) => makeNumber(entry, callCircle)),
      numbers.length &&
        !contacts.isAllowed && {
          type: 'canvasButtonDynamic',
          key: 'contact_permission_button',
          props: {
            type: 'secondary',
            alignment: 'left',
            label: getString('CallCircleScreen:shortcut_contacts'),
            disabled: isRefused,
            onPress: contacts.showNames,
          },
        },
      isRefused &&
        makeRefusalCard(
          'feedback_card_show_contacts',
          'CallCircleScreen:show_contacts_permission_error_description',
          callCircle,
        ),
    ],
  };
}
