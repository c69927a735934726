import { getString } from '@/core/texts/getString';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

export const makeNoSimcardsCard = () =>
  makeFeedbackCard(
    getString('SubscriptionOverview:no_sim_info_title'),
    getString('SubscriptionOverview:no_sim_info_description'),
    'info',
  );
