import type { Samples } from './Samples';

/** The customer register, settings and push messages. */
export const customerSamples: Samples = {
  getCustomerByUserId: ({ profile }) => [{ params: { userId: profile.userId } }],
  getCustomerByNameAndBirthdateAndPostalCode: () => [
    { query: { firstName: 'Frida', lastName: 'Ekrheimdal', birthDate: '05.03.1990', postalCode: '9994' } },
  ],
  updateContactDetailsWithBelmoFromHeader: () => [{ body: { subscribingToSmsNewsLetter: 'true' } }],
  sendEmailVerificationCode: () => [{ body: { emailAddress: 'ny@post.example' } }],
  validateEmailCodeAndUpdateEmailAddress: () => [
    { body: { emailAddress: 'ny@post.example', code: '123456' } },
  ],
  sendSmsVerificationCode: () => [{ body: { phoneNumber: '4742000001' } }],
  validateSmsCodeAndUpdatePhoneNumber: () => [{ body: { phoneNumber: '4742000001', code: '123456' } }],
  getSettingForLoggedInUser: ({ settings }) => settings.map(({ key }) => ({ params: { key } })),
  createSettingForLoggedInUser: () => [{ params: { key: 'language' }, body: { value: 'nb' } }],
  updateSettingForLoggedInUser: () => [{ params: { key: 'language' }, body: { value: 'nb' } }],
  deleteSettingForLoggedInUser: () => [{ params: { key: 'language' } }],

  submit: () => [
    { body: { event: 'MSG_CLICKED', requestReference: 'r1', timestamp: new Date().toISOString() } },
  ],
  createUserNotificationSubscription: () => [{ body: { deviceToken: 't1', deviceOS: 'ANDROID' } }],
  deleteUserDeviceSubscription: () => [{ params: { deviceToken: 't1' } }],
};
