import { formatDisplayPhoneNumber } from '@/core/format/phoneNumbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { makeCard } from '@/framework/content/commonItems';
import type { ItemOf, StackItem } from '@/framework/content/types';
import { type InsuranceCompanyInfo, parseInsuranceCompanyInfo } from './parseInsuranceCompanyInfo';

export const readInsurer = () => parseInsuranceCompanyInfo(remoteText('ContactInfoInsuranceCompanyHELP'));

interface InsurerCard {
  title: string;
  tagline: string;
  /** Shown after the phone number. */
  openingHours?: string;
  button: Pick<
    ItemOf<'filledButtonBlock'>['props'],
    'secondaryTitle' | 'secondaryOnPress' | 'secondaryInteractiveIcon'
  >;
}

/** How to reach the company behind the fraud insurance. */
export function makeInsurerCard(
  { phoneNumber, email }: Partial<InsuranceCompanyInfo>,
  { title, tagline, openingHours, button }: InsurerCard,
): StackItem {
  const phone = phoneNumber && formatDisplayPhoneNumber(String(phoneNumber));

  return makeCard('help_card', [
    {
      type: 'titleTagline',
      key: 'help_title',
      separatorSize: 'M',
      props: { title, tagline, isInteractive: false },
    },
    phone && {
      type: 'listDescription',
      key: 'help_phone',
      props: { description: openingHours ? `${phone} ${openingHours}` : phone, icon: 'PhoneReceiverIcon' },
    },
    email && { type: 'listDescription', key: 'help_email', props: { description: email, icon: 'EmailIcon' } },
    { type: 'filledButtonBlock', key: 'help_button', props: { variant: 'right', ...button } },
  ]);
}
