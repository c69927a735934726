import streaks from '@assets/security/streaks.svg';
import { getString } from '@/core/texts/getString';
import type { OptionalItem, StackSlot } from '@/framework/content/types';

/** What the cards of the security messages show of a number, and where they lead. */
export interface LirvoCard {
  msisdn: string;
  /** Whether the messages come as SMS; unknown while it is being read, or when that failed. */
  lirvoNotificationIsOn?: boolean;
  showLirvoOnboardingFlow: boolean;
  lirvoQuizStreaks?: string;
  onDismissOnboardingSlot: () => void;
  navigateToLirvoOnboardingScreen: (params: { msisdn: string }) => void;
}

export function makeLirvoStatusTag(isOn: boolean | undefined, key: string): OptionalItem {
  if (isOn === undefined) return undefined;
  return {
    type: 'statusTag',
    key,
    props: {
      size: 'S',
      label: getString(`SecurityScreen:radiroduz_card_lirvo_status_${isOn ? 'on' : 'off'}`),
      status: isOn ? 'success' : 'info',
      showIcon: isOn,
    },
  };
}

export const makeLirvoStreakSlots = ({ lirvoQuizStreaks }: LirvoCard): StackSlot[] =>
  lirvoQuizStreaks
    ? [
        {
          blocks: [
            {
              type: 'listTextLeftRight',
              key: 'streaksSlot',
              props: { textLeft: getString('lirvo_current_streak'), textRight: lirvoQuizStreaks },
            },
          ],
        },
      ]
    : [];

/** Presents the quiz, until the customer dismisses it. */
export const makeLirvoOnboardingSlots = (card: LirvoCard): StackSlot[] =>
  card.showLirvoOnboardingFlow
    ? [
        {
          onDismissSlot: card.onDismissOnboardingSlot,
          blocks: [
            {
              type: 'badge',
              key: 'newBadge',
              props: { label: getString('generic_nyhet'), size: 'XS' },
            },
            {
              type: 'productIconRightTitleDescription',
              key: 'lirvoOnboarding',
              props: {
                title: getString('SecurityScreen:radiroduz_card_lirvo_onboarding_title__format', {
                  productName: 'Lirvo',
                }),
                description: getString('SecurityScreen:radiroduz_card_lirvo_onboarding_description'),
                productIconUri: streaks,
              },
            },
            {
              type: 'filledButtonBlock',
              key: 'lirvoOnboardingButton',
              props: {
                secondaryTitle: getString('generic_get_started'),
                secondaryOnPress: () => card.navigateToLirvoOnboardingScreen({ msisdn: card.msisdn }),
              },
            },
          ],
        },
      ]
    : [];
