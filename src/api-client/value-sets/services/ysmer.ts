import { type ValueOf, valueSet } from '../valueSet';

export const YsmerV1UserInfoUserHealth = valueSet('GOOD', 'NEUTRAL', 'WARNING', 'INACTIVE', 'MISSING', 'UNKNOWN', 'ERROR');
export type YsmerV1UserInfoUserHealth = ValueOf<typeof YsmerV1UserInfoUserHealth>;
export const YsmerV1UserInfoBackground = { 'REGULAR,_WARNING,_ACTION': 'REGULAR, WARNING, ACTION' } as const;
export type YsmerV1UserInfoBackground = ValueOf<typeof YsmerV1UserInfoBackground>;
export const YsmerV1UserInfoButtonAction = { 'OPEN_APP,_OPEN_INFO': 'OPEN_APP, OPEN_INFO' } as const;
export type YsmerV1UserInfoButtonAction = ValueOf<typeof YsmerV1UserInfoButtonAction>;
export const GetUserInfoLocale = valueSet('en,nb,no');
export type GetUserInfoLocale = ValueOf<typeof GetUserInfoLocale>;
