import { on } from '../api/on';
import { refuse } from '../api/refuse';
import { both } from '../people/build/text';
import type { VoiceMail } from '../people/build/voiceMail';
import type { PersonData } from '../people/PersonData';
import { checkEmail } from './customers';
import { findLine } from './findLine';

interface Asked {
  customer: PersonData;
  params: { readonly endUserId: string };
}
const boxOf = ({ customer, params }: Asked) => findLine(customer, params.endUserId).voiceMail;

/** Answers with one setting. */
const read =
  <Key extends keyof VoiceMail>(key: Key) =>
  (asked: Asked): Pick<VoiceMail, Key> => {
    const box = boxOf(asked);
    return (box[key] === undefined ? {} : { [key]: box[key] }) as Pick<VoiceMail, Key>;
  };

on('getVoiceMailDirectAccess', read('directAccessPinEnabled'));
on('getVoiceMailPinCode', read('pinCode'));
on('getVoiceMailForwardingEmailEnabled', read('forwardingEmailEnabled'));
on('getVoiceMailForwardingEmailAddress', read('forwardingEmailAddress'));
on('getVoiceMenuLanguage', read('language'));
on('getVoiceMailvoiceMenuSupport', read('voiceMenuSupportEnabled'));
on('getVoiceMailMessageNotificationBySmsEnabled', read('notificationSmsEnabled'));

on('setVoiceMailDirectAccess', (asked) => {
  boxOf(asked).directAccessPinEnabled = asked.body.directAccessPinEnabled === 'true';
});
on('setVoiceMenuLanguage', (asked) => {
  boxOf(asked).language = asked.body.language;
});
on('setVoiceMenuSupport', (asked) => {
  boxOf(asked).voiceMenuSupportEnabled = asked.body.voiceMenuSupportEnabled === 'true';
});
on('setVoiceMailMessageNotificationBySmsEnabled', (asked) => {
  boxOf(asked).notificationSmsEnabled = asked.body.notificationSmsEnabled === 'true';
});

on('setVoiceMailPinCode', (asked) => {
  const { pinCode } = asked.body;
  if (!/^\d{4}$/.test(pinCode)) throw refuse(400, 400, 'The PIN must have four digits');
  if (new Set(pinCode).size === 1)
    throw refuse(400, 401, both('PIN-koden er for lett å gjette', 'The PIN is too easy to guess'));
  boxOf(asked).pinCode = pinCode;
});
on('sendVoiceMailPinCodeByMsisdnBySms', (asked) => {
  boxOf(asked);
});

on('setVoiceMailForwardingEmailAddress', (asked) => {
  checkEmail(asked.body.forwardingEmailAddress);
  boxOf(asked).forwardingEmailAddress = asked.body.forwardingEmailAddress;
});
on('setVoiceMailForwardingEmail', (asked) => {
  const box = boxOf(asked);
  if (!box.forwardingEmailAddress) throw refuse(409, 409, 'There is no address to forward to');
  box.forwardingEmailEnabled = asked.body.forwardingEmailEnabled === 'true';
});
