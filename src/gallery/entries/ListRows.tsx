import type { ComponentType } from 'react';
import * as Description from '@/design-system/components/ListDescription';
import * as DescriptionInfo from '@/design-system/components/ListDescriptionInfo';
import * as DescriptionInfoDetails from '@/design-system/components/ListDescriptionInfoDetailsRight';
import * as DetailsInfo from '@/design-system/components/ListDetailsInfo';
import * as Details from '@/design-system/components/ListDetailsText';
import * as Info from '@/design-system/components/ListInfoText';
import * as Strong from '@/design-system/components/ListStrongTextLeftRight';
import * as StrongInfo from '@/design-system/components/ListStrongTextLeftRightInfo';
import * as ButtonRight from '@/design-system/components/ListTextLeftButtonRight';
import * as LeftRight from '@/design-system/components/ListTextLeftRight';
import * as TitleDescription from '@/design-system/components/ListTitleDescription';
import * as TitleTagline from '@/design-system/components/ListTitleTagline';
import { View } from '@/design-system/elements/View';
import { withKeys } from '@/design-system/elements/withKeys';
import type { Example } from '../types';

/** The row with each of the given props, above its skeleton. */
const rows = <Props extends object>(
  name: string,
  Row: ComponentType<Props>,
  Skeleton: ComponentType<Props>,
  ...variants: [Props, ...Props[]]
): Example => ({
  name,
  draw: () => (
    <View style={{ gap: 16 }}>
      {withKeys(variants).map(({ key, item }) => (
        <Row key={key} {...item} />
      ))}
      <Skeleton {...variants[0]} />
    </View>
  ),
});

const long = 'Ubegrenset data i Norge og 60 GB i EU/EØS, med full fart på 5G der du er.';

export const examples: Example[] = [
  rows(
    'ListDescription',
    Description.ListDescription,
    Description.LoadingListDescription,
    { description: 'Fri bruk av data', icon: 'SuccessIcon' },
    { description: long, icon: 'SuccessIcon' },
    { description: long, icon: 'SuccessIcon', size: 'S', divider: true },
    { description: long, icon: 'InfoCircleFilledIcon', size: 'L', centerIcon: true, iconFill: '#c70505' },
    { description: 'Uten ikon', textWeight: 'Bold' },
  ),
  rows(
    'ListDescriptionInfo',
    DescriptionInfo.ListDescriptionInfo,
    DescriptionInfo.LoadingListDescriptionInfo,
    { description: 'Tale', info: 'fri bruk', icon: 'PhoneReceiverIcon' },
    { description: long, info: 'fornyes 1. februar' },
  ),
  rows('ListDetailsText', Details.ListDetailsText, Details.LoadingListDetailsText, {
    details: '349 kr/md.',
    icon: 'BillsIcon',
  }),
  rows('ListInfoText', Info.ListInfoText, Info.LoadingListInfoText, { info: long, icon: 'ClockIcon' }),
  rows('ListDetailsInfo', DetailsInfo.ListDetailsInfo, DetailsInfo.LoadingListDetailsInfo, {
    details: '349 kr',
    info: 'per måned',
  }),
  rows('ListTitleTagline', TitleTagline.ListTitleTagline, TitleTagline.LoadingListTitleTagline, {
    title: 'Kari Nordmann',
    tagline: '412 34 567',
    icon: 'PersonIcon',
  }),
  rows(
    'ListTitleDescription',
    TitleDescription.ListTitleDescription,
    TitleDescription.LoadingListTitleDescription,
    { title: 'Nettvern', description: long, icon: 'SecurityOnIcon' },
  ),
  rows(
    'ListTextLeftRight',
    LeftRight.ListTextLeftRight,
    LeftRight.LoadingListTextLeftRight,
    { textLeft: 'Månedspris', textRight: '349 kr' },
    { textLeft: long, textRight: '1 249,50 kr', divider: true },
    { textLeft: 'E-postadresse', textRight: 'kari.nordmann-hansen@eksempelbedriften.no' },
  ),
  rows(
    'ListStrongTextLeftRight',
    Strong.ListStrongTextLeftRight,
    Strong.LoadingListStrongTextLeftRight,
    { textLeft: 'Totalt per måned', textRight: '1 249,50 kr', divider: true },
    { textLeft: 'Totalt', textRight: '0 kr' },
  ),
  rows(
    'ListStrongTextLeftRightInfo',
    StrongInfo.ListStrongTextLeftRightInfo,
    StrongInfo.LoadingListStrongTextLeftRightInfo,
    { textLeft: 'Totalt', textRight: '1 249,50 kr', info: 'inkl. 249,90 kr i mva.', divider: true },
    { textLeft: 'Totalt', textRight: '1 249,50 kr', info: 'inkl. mva.' },
  ),
  rows(
    'ListDescriptionInfoDetailsRight',
    DescriptionInfoDetails.ListDescriptionInfoDetailsRight,
    DescriptionInfoDetails.LoadingListDescriptionInfoDetailsRight,
    { description: 'Mobil Fri+', info: ['412 34 567', '1.–31. januar'], details: '349 kr' },
  ),
  rows(
    'ListTextLeftButtonRight',
    ButtonRight.ListTextLeftButtonRight,
    ButtonRight.LoadingListTextLeftButtonRight,
    {
      description: '412 34 567',
      icon: 'PhoneMobileIcon',
      buttonProps: { label: 'Kopier', icon: 'CopyIcon', onPress: () => {} },
    },
    { description: long, buttonProps: { label: 'Endre', onPress: () => {} } },
  ),
];
