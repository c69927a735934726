import type { SayNone } from '@/core/texts/noneTexts';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

export const makeNoSimcardsCard = (say: SayNone) =>
  makeFeedbackCard(
    say('SubscriptionOverview:no_sim_info_title'),
    say('SubscriptionOverview:no_sim_info_description'),
    'info',
  );
