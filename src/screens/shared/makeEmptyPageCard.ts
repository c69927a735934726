import { getString } from '@/core/texts/getString';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

/** For a page whose subject isn't there, or not any more. */
export const makeEmptyPageCard = () =>
  makeFeedbackCard(getString('empty_view_default_title'), getString('empty_view_default_subtitle'), 'info');
