import { useState } from 'react';
import { useGetSubscribedSubscriptions } from '@/api-client';
import { toggleElement } from '@/core/arrays';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeShortcutList } from '@/screens/shared/cards/makeShortcutList';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { failureWithoutData } from '@/screens/shared/reading/queryState';
import { useHasGlenvo } from '../model/products/glenvo';
import { getPublicName } from '../model/products/nuvelProducts';
import { type CoverCard, getCoverCards, makeCoverCard } from './coverCards';
import { getInsuranceLinks, getInsuranceVariant } from './getInsuranceLinks';
import { makeInsurerCard, readInsurer } from './makeInsurerCard';

/** What the fraud insurance covers, whom to call, and the papers that belong to it. */
export function ZorurirLocalInfoScreen({
  params: { productOfferId },
  navigation,
}: ScreenProps<'ZorurirLocalInfoScreen'>) {
  const openLink = useTrustedLinkOpener();
  const held = useGetSubscribedSubscriptions();
  const subscriptions = held.data;
  const glenvo = useHasGlenvo();
  const { hasGlenvo } = glenvo;
  const error = failureWithoutData(held) ?? (glenvo.isUnread ? glenvo.error : null);
  const refetch = () => Promise.all([held.refetch(), glenvo.refetch()]);
  const variant = getInsuranceVariant(productOfferId);
  const { own, certificate, terms, productPage } = getInsuranceLinks({
    productOfferId,
    subscriptions,
    hasGlenvo,
  });
  const { subscriptionId } = own ?? {};

  const [expanded, setExpanded] = useState<string[]>([]);
  const toggle = (key: string) => setExpanded((keys) => toggleElement(keys, key));
  const makeCover = (card: CoverCard) =>
    makeCoverCard(card, expanded.includes(card.key), () => toggle(card.key));

  const insurer = readInsurer();
  const help: OptionalItem =
    insurer &&
    makeInsurerCard(insurer, {
      title: getString('zorurir_customer_service_card_title'),
      tagline: getString('zorurir_customer_service_card_tagline'),
      openingHours: getString('zorurir_customer_service_card_info'),
      button: {
        secondaryTitle: getString('zorurir_customer_service_card_cta'),
        secondaryInteractiveIcon: 'ExternalLinkIcon',
        secondaryOnPress: () => openLink(insurer.url),
      },
    });

  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'body_section',
          data: [
            makeText(
              'body',
              getString(variant === 'individual' ? 'zorurir_body_text_individ' : 'zorurir_body_text'),
            ),
            help,
          ],
        },
        { title: getString('zorurir_section_0_title'), data: getCoverCards('section_0').map(makeCover) },
        {
          title: getString('zorurir_section_1_title'),
          data: variant === 'individual' ? [] : getCoverCards('section_1').map(makeCover),
        },
        {
          title: getString('lukamo_shortcut_title'),
          data: [
            makeShortcutList([
              certificate && {
                title: getString('generic_view_insurance_certificate'),
                onPress: () => openLink(certificate),
                external: true,
              },
              { title: getString('intro_read_terms'), onPress: () => openLink(terms), external: true },
              {
                title: getString('insurance_details_read_more_id_theft'),
                onPress: () => openLink(productPage),
                external: true,
              },
              variant &&
                own &&
                subscriptionId && {
                  title: getString('nuvel_cancel_shortcut__format', { name: getPublicName(own) }),
                  onPress: () => navigation.navigate('CancelSecuritySubscriptionScreen', { subscriptionId }),
                },
            ]),
            // After a failed read, the links to the certificate or the cancellation may be missing.
            error && makeReadErrorCard(error, refetch),
          ],
        },
      ])}
    />
  );
}
