import { useGetMobileSubscriptions } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { StackItem } from '@/framework/content/types';
import { checkNone } from '@/screens/shared/reading/checkNone';

/** Suggestions for a customer who has no mobile subscription. The whole card does the same as its button. */
export function useOnboardingCards(onRegister: () => void, onNewSubscription: () => void): StackItem[] {
  const subscriptions = useGetMobileSubscriptions();
  const { say } = checkNone(subscriptions);
  if (subscriptions.data?.length || !say) return [];
  return [
    makeScreenStack(
      [
        {
          accessibilityRole: 'none',
          blocks: [
            {
              type: 'titleTagline',
              key: 'register_card',
              props: {
                title: getString('sub_carousel_dont_see_subscription'),
                tagline: getString('sub_carousel_register_business_user_tip'),
                isInteractive: false,
              },
            },
            {
              type: 'filledButtonBlock',
              key: 'navigate_to_register_user',
              props: {
                primaryTitle: getString('sub_carousel_help_with_error_detection'),
                primaryOnPress: onRegister,
              },
            },
          ],
        },
      ],
      'registerUserCard',
      { onPress: onRegister },
    ),
    makeScreenStack(
      [
        {
          accessibilityRole: 'none',
          blocks: [
            {
              type: 'titleTagline',
              key: 'new_sub_card',
              props: {
                title: say('sub_carousel_no_subscription'),
                tagline: getString('sub_carousel_find_new_subscription'),
              },
            },
            {
              type: 'filledButtonBlock',
              key: 'navigate_to_new_sub',
              props: { primaryTitle: getString('generic_see_selection'), primaryOnPress: onNewSubscription },
            },
          ],
        },
      ],
      'newSubCard',
      { onPress: onNewSubscription },
    ),
  ];
}
