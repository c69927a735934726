import { getString } from '@/core/texts/getString';
import type { SayNone } from '@/core/texts/noneTexts';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

export const makeNoNumbersCard = (say: SayNone) =>
  makeFeedbackCard(
    say('birthday_screen_no_subscriptions_card_title'),
    getString('birthday_screen_no_subscriptions_card_description'),
    'info',
  );
