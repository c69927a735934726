import { secondsInDay } from 'date-fns/constants';
import type { UXSignalProps } from '@/access/surveys';
import { useDismissCard } from '@/core/preferences/useDismissCard';
import type { OptionalItem } from '@/framework/content/types';
import { makePromoCardWithoutIcon } from '@/framework/layouts/cards/makePromoCard';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';

/** Asks the customer to take part in user research. Dismissed, it stays away for a day. */
export function useFeedbackCard(prompt: UXSignalProps | undefined): OptionalItem {
  const openLink = useTrustedLinkOpener();
  // Devices have stored dismissals under keys that end with a 5.
  const { isCardDismissed, dismissCard } = useDismissCard(`${prompt?.key}5`);
  if (!prompt || isCardDismissed) return undefined;
  const { key, texts, customerLink } = prompt;
  return makePromoCardWithoutIcon({
    title: texts.title,
    description: texts.description,
    action: { label: texts.button, action: () => openLink(customerLink) },
    key,
    onDismiss: () => dismissCard(secondsInDay),
  });
}
