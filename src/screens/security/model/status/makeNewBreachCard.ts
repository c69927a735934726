import { getString } from '@/core/texts/getString';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';

/** The whole card does what its button does. */
export const makeNewBreachCard = (viewBreaches: () => void) =>
  makeFeedbackCard(
    getString('nuvelId_details_monitored_object_breached'),
    getString('lukamo_new_breach_description'),
    'critical',
    {
      key: 'lukamo_new_security_breach',
      onPress: viewBreaches,
      primaryAction: { label: getString('generic_see_more'), action: viewBreaches },
    },
  );
