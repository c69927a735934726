import type { ComponentType } from 'react';
import * as DescriptionInfo from '@/design-system/components/DescriptionInfoText';
import * as DetailsInfo from '@/design-system/components/DetailsInfoHorizontalText';
import * as DetailsManySupport from '@/design-system/components/DetailsManySupportText';
import * as DetailsSupport from '@/design-system/components/DetailsSupportText';
import * as Disclaimer from '@/design-system/components/DisclaimerText';
import * as OnboardingTitle from '@/design-system/components/OnboardingTitleText';
import * as Subtitle from '@/design-system/components/SubtitleText';
import * as TitleDescriptionInfo from '@/design-system/components/TitleDescriptionInfoText';
import * as TitleDescription from '@/design-system/components/TitleDescriptionText';
import * as TitleLargeTaglineOverline from '@/design-system/components/TitleLargeTaglineOverlineText';
import * as TitleTaglines from '@/design-system/components/TitleTaglinesText';
import * as TitleTagline from '@/design-system/components/TitleTaglineText';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

/** The style above its twin, both with the same props. */
function pair<Props extends object>(
  name: string,
  Style: ComponentType<Props>,
  Twin: ComponentType<Props>,
  props: Props,
): Example {
  return {
    name,
    draw: () => (
      <View style={{ gap: 16 }}>
        <View>
          <Style {...props} />
        </View>
        <View>
          <Twin {...props} />
        </View>
      </View>
    ),
  };
}

const title = 'Mobil Fri+';
const description = 'Ubegrenset data i Norge og 60 GB i EU/EØS, med full fart på 5G der du er.';
const info = 'Fornyes 1. februar';
const tagline = '412 34 567';

export const examples: Example[] = [
  pair(
    'OnboardingTitleText',
    OnboardingTitle.OnboardingTitleText,
    OnboardingTitle.LoadingOnboardingTitleText,
    {
      title: 'Velkommen til Veltrum',
    },
  ),
  pair('TitleTaglineText', TitleTagline.TitleTaglineText, TitleTagline.LoadingTitleTaglineText, {
    title,
    tagline,
  }),
  pair('TitleTaglinesText', TitleTaglines.TitleTaglinesText, TitleTaglines.LoadingTitleTaglinesText, {
    title,
    taglines: [tagline, info],
  }),
  pair(
    'TitleLargeTaglineOverlineText',
    TitleLargeTaglineOverline.TitleLargeTaglineOverlineText,
    TitleLargeTaglineOverline.LoadingTitleLargeTaglineOverlineText,
    { overline: 'Abonnement', title, tagline },
  ),
  pair(
    'TitleDescriptionText',
    TitleDescription.TitleDescriptionText,
    TitleDescription.LoadingTitleDescriptionText,
    {
      title,
      description,
      maxLines: 1,
    },
  ),
  pair(
    'TitleDescriptionInfoText',
    TitleDescriptionInfo.TitleDescriptionInfoText,
    TitleDescriptionInfo.LoadingTitleDescriptionInfoText,
    { title, description, info },
  ),
  pair('SubtitleText', Subtitle.SubtitleText, Subtitle.LoadingSubtitleText, { title }),
  pair('DisclaimerText', Disclaimer.DisclaimerText, Disclaimer.LoadingDisclaimerText, { text: info }),
  pair(
    'DescriptionInfoText',
    DescriptionInfo.DescriptionInfoText,
    DescriptionInfo.LoadingDescriptionInfoText,
    {
      description,
      info: [info, tagline],
    },
  ),
  pair('DetailsSupportText', DetailsSupport.DetailsSupportText, DetailsSupport.LoadingDetailsSupportText, {
    details: '1 249,50 kr',
    leftBoldText: 'Forfall',
    support: '20. januar',
  }),
  pair(
    'DetailsManySupportText',
    DetailsManySupport.DetailsManySupportText,
    DetailsManySupport.LoadingDetailsManySupportText,
    {
      alignment: 'right',
      supportList: [{ leftBoldText: '12 GB', support: 'igjen' }, { support: 'av 60 GB' }],
    },
  ),
  pair(
    'DetailsInfoHorizontalText',
    DetailsInfo.DetailsInfoHorizontalText,
    DetailsInfo.LoadingDetailsInfoHorizontalText,
    { details: '12,4 GB', info: 'av 60 GB' },
  ),
];
