import { formatMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeText } from '@/framework/content/commonItems';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { ScreenSection, StackSlot } from '@/framework/content/types';
import type { Answer } from '@/screens/shared/checkNone';
import { makeMissingContent } from '@/screens/shared/makeMissingContent';
import type { Offer, OffersDocument } from './parseResponseString';

interface Offers {
  /** Nothing where there is none for this customer. */
  document?: OffersDocument;
  answer: Answer;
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
export function makeOffersContent({ document, answer, firstName = '', onPress }: Offers): ScreenSection[] {
  const { title = '', body = '', offers = [] } = document ?? {};
  const groups = offers.filter(({ dialogues }) => dialogues.length);
  const count = groups.flatMap(({ dialogues }) => dialogues).length;
  const intro = body ? [makeText('bodyText', body)] : count ? [] : makeMissingContent(answer);
  const heading = title.replaceAll('{firstname}', () => firstName);
  const sections: ScreenSection[] = [{ key: 'intro', title: heading, data: intro }];
  if (count)
    sections.push({
      key: 'offers',
      title: getString('my_offers_section_title__format', { offer_count: `(${count})` }),
      data: groups.map(({ subject, dialogues }) =>
        makeScreenStack(
          dialogues.map((offer) => makeOfferSlot(offer, subject, onPress)),
          `offers_subject_${subject}`,
        ),
      ),
    });
  return sections;
}
