import {
  getGetVoiceMailDirectAccessQueryKey,
  getGetVoiceMailForwardingEmailEnabledQueryKey,
  getGetVoiceMailMessageNotificationBySmsEnabledQueryKey,
  getGetVoiceMailvoiceMenuSupportQueryKey,
  sendVoiceMailPinCodeByMsisdnBySms,
  setVoiceMailDirectAccess,
  setVoiceMailForwardingEmail,
  setVoiceMailMessageNotificationBySmsEnabled,
  setVoiceMenuSupport,
  useGetVoiceMailDirectAccess,
  useGetVoiceMailForwardingEmailAddress,
  useGetVoiceMailForwardingEmailEnabled,
  useGetVoiceMailMessageNotificationBySmsEnabled,
  useGetVoiceMailPinCode,
  useGetVoiceMailvoiceMenuSupport,
} from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { makeLoadingSection } from '@/framework/content/makeLoadingSection';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenSection } from '@/framework/content/types';
import type { ScreenProps } from '@/framework/navigation/types';
import { useSend } from '@/screens/shared/changing/useSend';
import {
  makeForwardingSection,
  makeLanguageSection,
  makeNotificationsSection,
  makePinSection,
  makeSupportSection,
} from './makeVoiceMailContent';
import { useMenuLanguage } from './useMenuLanguage';
import { useVoiceMailSwitch } from './useVoiceMailSwitch';

/** The settings of a number's voicemail. Each is saved by itself, as soon as it is changed. */
export function VoiceMailSettingsScreen({
  params: { msisdn },
  navigation,
}: ScreenProps<'VoiceMailSettingsScreen'>) {
  const endUserId = getPrefixForMsisdn(msisdn);
  const pinRequired = useGetVoiceMailDirectAccess(endUserId);
  const pin = useGetVoiceMailPinCode(endUserId);
  const forwarding = useGetVoiceMailForwardingEmailEnabled(endUserId);
  const address = useGetVoiceMailForwardingEmailAddress(endUserId);
  const language = useMenuLanguage(endUserId);
  const support = useGetVoiceMailvoiceMenuSupport(endUserId);
  const notification = useGetVoiceMailMessageNotificationBySmsEnabled(endUserId);
  const pinSms = useSend(`voicemail PIN message of ${msisdn}`, []);

  const pinSwitch = useVoiceMailSwitch(endUserId, {
    field: 'directAccessPinEnabled',
    query: pinRequired,
    queryKey: getGetVoiceMailDirectAccessQueryKey(endUserId),
    write: (change) => setVoiceMailDirectAccess(endUserId, change),
  });
  const forwardingSwitch = useVoiceMailSwitch(endUserId, {
    field: 'forwardingEmailEnabled',
    query: forwarding,
    queryKey: getGetVoiceMailForwardingEmailEnabledQueryKey(endUserId),
    write: (change) => setVoiceMailForwardingEmail(endUserId, change),
  });
  const supportSwitch = useVoiceMailSwitch(endUserId, {
    field: 'voiceMenuSupportEnabled',
    query: support,
    queryKey: getGetVoiceMailvoiceMenuSupportQueryKey(endUserId),
    write: (change) => setVoiceMenuSupport(endUserId, change),
  });
  const notificationSwitch = useVoiceMailSwitch(endUserId, {
    field: 'notificationSmsEnabled',
    query: notification,
    queryKey: getGetVoiceMailMessageNotificationBySmsEnabledQueryKey(endUserId),
    write: (change) => setVoiceMailMessageNotificationBySmsEnabled(endUserId, change),
  });

  const isLoading = [pinRequired, forwarding, language.query, support].some(
    ({ data, error }) => !data && !error,
  );
  const content: ScreenSection[] = isLoading
    ? [{ data: makeLoadingSection('loading', 'large') }]
    : [
        makePinSection({
          required: {
            ...pinSwitch,
            isDisabled: pinSwitch.isDisabled || pinRequired.data?.directAccessPinEnabled === undefined,
          },
          requiredRead: pinRequired,
          pinRead: pin,
          onChange: () => navigation.navigate('ChangeVoiceMailPinCodeScreen', { msisdn }),
          isSending: pinSms.isBusy,
          sendBySms: () => pinSms.run({ send: () => sendVoiceMailPinCodeByMsisdnBySms(endUserId) }),
        }),
        makeForwardingSection({
          forwarding: forwardingSwitch,
          forwardingRead: forwarding,
          addressRead: address,
          onChange: () => navigation.navigate('ChangeVoiceMailEmailForwardingAddressScreen', { msisdn }),
        }),
        makeLanguageSection(language),
        makeSupportSection(supportSwitch, support),
        makeNotificationsSection(notificationSwitch, notification),
      ];
  return (
    <Screen
      layout="default"
      refreshHandlers={[pinRequired, pin, forwarding, address, language.query, support, notification].map(
        ({ refetch }) => refetch,
      )}
      content={makeScreenContent(content)}
    />
  );
}
