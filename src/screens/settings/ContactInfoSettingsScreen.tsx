import { useGetContactDetailsWithBelmoIdFromHeader } from '@/api-client';
import { formatMsisdn, getMsisdn } from '@/core/format/phoneNumbers';
import type { Preferences } from '@/core/preferences/schema';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeContactCard } from './makeContactCard';
import { useNewsletterSwitch } from './useNewsletterSwitch';

type PendingContact = NonNullable<Preferences['pendingContactInfo']>;

const makeReminderCard = ({ context, value }: PendingContact, onPress: () => void) =>
  makeFeedbackCard(
    getString(`pending_contact_info_validation_header_${context}`),
    getString('pending_contact_info_validation_body', { item: value }),
    'info',
    {
      onPress,
      key: 'nudgeContactInfoCard',
      primaryAction: { label: getString('generic_verify'), action: onPress },
    },
  );

export function ContactInfoSettingsScreen({
  navigation,
}: Pick<ScreenProps<'ContactInfoSettingsScreen'>, 'navigation'>) {
  const answer = useGetContactDetailsWithBelmoIdFromHeader();
  const { data: details, error, refetch } = answer;
  const [pending] = usePreference('pendingContactInfo');
  // It may have been verified elsewhere, or by a call whose answer was lost.
  const isVerified =
    pending?.value ===
    (pending?.context === 'email' ? details?.emailAddress : getMsisdn(details?.phoneNumber));
  const smsNewsletter = useNewsletterSwitch('sms');
  const emailNewsletter = useNewsletterSwitch('email');

  const verify = ({ context, value }: PendingContact) =>
    navigation.navigate('ValidateCustomerInfoScreen', { context, updatedItem: value });
  const cards =
    error && !details
      ? [makeReadErrorCard(error, refetch, { key: 'contactError' })]
      : [
          makeContactCard({
            channel: 'sms',
            detail: details?.phoneNumber && formatMsisdn(details.phoneNumber),
            answer,
            newsletter: smsNewsletter,
            onChange: () => navigation.navigate('AddContactInfoScreen', { context: 'sms' }),
          }),
          makeContactCard({
            channel: 'email',
            detail: details?.emailAddress,
            answer,
            newsletter: emailNewsletter,
            onChange: () => navigation.navigate('AddContactInfoScreen', { context: 'email' }),
          }),
        ];
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        { data: pending && !isVerified ? [makeReminderCard(pending, () => verify(pending))] : [] },
        { data: cards },
      ])}
    />
  );
}
