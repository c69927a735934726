import type { SayNone } from '@/core/texts/noneTexts';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

export const makeNoAlertsCard = (say: SayNone) =>
  makeFeedbackCard(say('lukamo_no_new_leaks_title'), say('lukamo_no_new_leaks_tagline'), 'success', {
    key: 'no_new_events_card',
  });
