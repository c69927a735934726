import type { AssetCardType } from '@/api-client/value-sets';
import { getString, type TextKey } from '@/core/texts/getString';
import type { UIIconName } from '@/design-system/icons';

/** The kinds of data that can leak. */
const assetTypes: Record<AssetCardType, [text: TextKey, icon: UIIconName]> = {
  Unknown: ['lukamo_assetType_unknown', 'QuestionIcon'],
  PasswordComponent: ['lukamo_assetType_passwordComponent', 'LockOutlineOpenIcon'],
  Email: ['generic_email_address', 'EmailIcon'],
  ClearTextPassword: ['lukamo_assetType_clearTextPassword', 'LockOutlineOpenIcon'],
  Username: ['lukamo_assetType_userName', 'PersonIcon'],
  PhoneNumber: ['form_field_phone_number_label', 'PhoneMobileIcon'],
  Address: ['lukamo_assetType_address', 'HomeIcon'],
  FullName: ['lukamo_assetType_fullName', 'PersonIcon'],
  FirstName: ['form_field_first_name_label', 'PersonIcon'],
  LastName: ['form_field_last_name_label', 'PersonIcon'],
  BirthDate: ['lukamo_assetType_birthDate', 'PersonIcon'],
  BirthDateYear: ['lukamo_assetType_birthDateYear', 'PersonIcon'],
  SocialSecurityNumber: ['lukamo_assetType_socialSecurityNumber', 'PersonIcon'],
  PaymentCardNumberPartial: ['lukamo_assetType_paymentNumberPartial', 'CreditCardIcon'],
  PaymentCardNumber: ['lukamo_assetType_paymentCardNumber', 'CreditCardIcon'],
  PaymentCardExpiry: ['lukamo_assetType_paymentCardExpiry', 'CreditCardIcon'],
  PaymentCardCVV: ['lukamo_assetType_paymentCardCVV', 'CreditCardIcon'],
  IbanNumber: ['lukamo_assetType_IbanNumber', 'BillsIcon'],
};

/** The service may add types that the app doesn't know. */
const find = (type: string) =>
  Object.hasOwn(assetTypes, type) ? assetTypes[type as AssetCardType] : undefined;

export function getAssetTypeText(type: string): string | undefined {
  const [key] = find(type) ?? [];
  return key && getString(key);
}

export const getAssetTypeIcon = (type: string): UIIconName => find(type)?.[1] ?? 'QuestionIcon';
