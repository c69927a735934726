import { escapeMarkup, getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import type { LinkOpener } from '@/framework/navigation/linkOpener';

export const makeSentToText = (
  emailAddress: string,
  openLink: LinkOpener,
  alignment?: 'center',
): ContentItem => ({
  type: 'htmlText',
  key: 'sent_to',
  props: {
    html: getString('generic_verification_email_sent_to__format', {
      emailAddress: escapeMarkup(emailAddress),
    }),
    linkOpener: openLink,
    alignment,
  },
});
