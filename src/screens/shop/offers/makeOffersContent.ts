import type { QueryState } from '@/core/cache/freshness';
import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ScreenContent, StackSlot } from '@/framework/content/types';
import { checkNone } from '@/screens/shared/reading/checkNone';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import type { Offer, OffersDocument } from './parseResponseString';

interface Offers {
  /** Nothing where there is none for this customer. */
  document?: OffersDocument;
  answer: QueryState;
  firstName?: string;
  onPress: (offer: Offer) => void;
}

const makeOfferSlot = (offer: Offer, subject: number | string, onPress: Offers['onPress']): StackSlot => ({
  blocks: [
    {
      type: 'titleDescriptionInfoText',
      key: offer.id,
      props: {
        title: offer.title,
        description: offer.body,
        info: getString('my_offers_screen_valid_for_msisdn__format', {
          msisdn: formatMsisdn(String(subject)),
        }),
      },
    },
    {
      type: 'callToAction',
      key: `${offer.id}_cta_button`,
      props: {
        label: offer.CTAText,
        icon: offer.CTALink.startsWith('https://') ? 'ExternalLinkIcon' : 'ChevronRightIcon',
        onPress: () => onPress(offer),
      },
    },
  ],
});

/** The offers of each of the customer's numbers. */
export function makeOffersContent({ document, answer, firstName = '', onPress }: Offers): ScreenContent {
  const { title = '', body = '', offers: groups = [] } = document ?? {};
  const count = groups.flatMap(({ dialogues }) => dialogues).length;
  if (!count && !checkNone(answer).say)
    return makeScreenContent([{ data: makeMissingContent(answer, { spinnerSize: 'large' }) }]);
  return makeScreenContent([
    {
      key: 'intro',
      title: title.replaceAll('{firstname}', () => firstName),
      data: body || count ? [body && makeText('bodyText', body)] : makeMissingContent(answer),
    },
    {
      key: 'offers',
      title: getString('my_offers_section_title__format', { offer_count: `(${count})` }),
      data: groups.map(({ subject, dialogues }) =>
        makeScreenStack(
          dialogues.map((offer) => makeOfferSlot(offer, subject, onPress)),
          `offers_subject_${subject}`,
        ),
      ),
    },
  ]);
}
