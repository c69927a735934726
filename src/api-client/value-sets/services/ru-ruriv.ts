import { type ValueOf, valueSet } from '../valueSet';

export const CreateAssetPayloadType = valueSet('Email');
export type CreateAssetPayloadType = ValueOf<typeof CreateAssetPayloadType>;
export const AssetCardType = valueSet('Unknown', 'PasswordComponent', 'Email', 'ClearTextPassword', 'Username', 'PhoneNumber', 'Address', 'FullName', 'FirstName', 'LastName', 'BirthDate', 'BirthDateYear', 'SocialSecurityNumber', 'PaymentCardNumberPartial', 'PaymentCardNumber', 'PaymentCardExpiry', 'PaymentCardCVV', 'IbanNumber');
export type AssetCardType = ValueOf<typeof AssetCardType>;
