import { getString } from '@/core/texts/getString';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

export const makeNoAlertsCard = () =>
  makeFeedbackCard(
    getString('lukamo_no_new_leaks_title'),
    getString('lukamo_no_new_leaks_tagline'),
    'success',
    { key: 'no_new_events_card' },
  );
