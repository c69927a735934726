import { ActivityIndicator } from '@/design-system/components/ActivityIndicator';
import { BrandableButton, LoadingBrandableButton } from '@/design-system/components/BrandableButton';
import { Button, LoadingButton } from '@/design-system/components/Button';
import { CallToAction, LoadingCallToAction } from '@/design-system/components/CallToAction';
import {
  CanvasButtonDynamic,
  LoadingCanvasButtonDynamic,
} from '@/design-system/components/CanvasButtonDynamic';
import { CanvasButtonFixed } from '@/design-system/components/CanvasButtonFixed';
import { CanvasListItem, LoadingCanvasListItem } from '@/design-system/components/CanvasListItem';
import {
  DescriptionInfoHorizontalText,
  LoadingDescriptionInfoHorizontalText,
} from '@/design-system/components/DescriptionInfoHorizontalText';
import {
  DescriptionInfoText,
  LoadingDescriptionInfoText,
} from '@/design-system/components/DescriptionInfoText';
import { DescriptionText, LoadingDescriptionText } from '@/design-system/components/DescriptionText';
import {
  DetailsFilledButtonBlock,
  LoadingDetailsFilledButtonBlock,
} from '@/design-system/components/DetailsFilledButtonBlock';
import {
  DetailsGhostButtonBlock,
  LoadingDetailsGhostButtonBlock,
} from '@/design-system/components/DetailsGhostButtonBlock';
import {
  DetailsInfoHorizontalText,
  LoadingDetailsInfoHorizontalText,
} from '@/design-system/components/DetailsInfoHorizontalText';
import {
  DetailsManySupportText,
  LoadingDetailsManySupportText,
} from '@/design-system/components/DetailsManySupportText';
import { DetailsSupportText, LoadingDetailsSupportText } from '@/design-system/components/DetailsSupportText';
import { DetailsText, LoadingDetailsText } from '@/design-system/components/DetailsText';
import { DisclaimerText, LoadingDisclaimerText } from '@/design-system/components/DisclaimerText';
import { FilledButtonBlock, LoadingFilledButtonBlock } from '@/design-system/components/FilledButtonBlock';
import { GhostButtonBlock, LoadingGhostButtonBlock } from '@/design-system/components/GhostButtonBlock';
import { HTMLText, LoadingHTMLText } from '@/design-system/components/HTMLText';
import { InfoText, LoadingInfoText } from '@/design-system/components/InfoText';
import {
  LoadingOnboardingTitleText,
  OnboardingTitleText,
} from '@/design-system/components/OnboardingTitleText';
import { LoadingSubtitleText, SubtitleText } from '@/design-system/components/SubtitleText';
import { LoadingText, Text } from '@/design-system/components/Text';
import {
  LoadingTitleDescriptionInfoText,
  TitleDescriptionInfoText,
} from '@/design-system/components/TitleDescriptionInfoText';
import {
  LoadingTitleDescriptionText,
  TitleDescriptionText,
} from '@/design-system/components/TitleDescriptionText';
import {
  LoadingTitleLargeTaglineOverlineText,
  TitleLargeTaglineOverlineText,
} from '@/design-system/components/TitleLargeTaglineOverlineText';
import {
  LoadingTitleLargeTaglineText,
  TitleLargeTaglineText,
} from '@/design-system/components/TitleLargeTaglineText';
import { LoadingTitleTaglinesText, TitleTaglinesText } from '@/design-system/components/TitleTaglinesText';
import { LoadingTitleTaglineText, TitleTaglineText } from '@/design-system/components/TitleTaglineText';
import { LoadingTitleText, TitleText } from '@/design-system/components/TitleText';
import { LoadingTitleTextLarge, TitleTextLarge } from '@/design-system/components/TitleTextLarge';
import { PageDots } from '../layouts/PageDots';
import { kind } from './kind';

/** Every kind of content item with its component and loading twin; `ContentItem` follows from it. In alphabetical order. */
export const kinds = {
  activityIndicator: kind(ActivityIndicator),
  brandableButton: kind(BrandableButton, LoadingBrandableButton),
  button: kind(Button, LoadingButton),
  callToAction: kind(CallToAction, LoadingCallToAction),
  canvasButtonDynamic: kind(CanvasButtonDynamic, LoadingCanvasButtonDynamic),
  canvasButtonFixed: kind(CanvasButtonFixed, LoadingButton),
  canvasListItem: kind(CanvasListItem, LoadingCanvasListItem),
  descriptionInfoHorizontalText: kind(DescriptionInfoHorizontalText, LoadingDescriptionInfoHorizontalText),
  descriptionInfoText: kind(DescriptionInfoText, LoadingDescriptionInfoText),
  descriptionText: kind(DescriptionText, LoadingDescriptionText),
  detailsFilledButtonBlock: kind(DetailsFilledButtonBlock, LoadingDetailsFilledButtonBlock),
  detailsGhostButtonBlock: kind(DetailsGhostButtonBlock, LoadingDetailsGhostButtonBlock),
  detailsInfoHorizontalText: kind(DetailsInfoHorizontalText, LoadingDetailsInfoHorizontalText),
  detailsManySupportText: kind(DetailsManySupportText, LoadingDetailsManySupportText),
  detailsSupportText: kind(DetailsSupportText, LoadingDetailsSupportText),
  detailsText: kind(DetailsText, LoadingDetailsText),
  disclaimerText: kind(DisclaimerText, LoadingDisclaimerText),
  filledButtonBlock: kind(FilledButtonBlock, LoadingFilledButtonBlock),
  ghostButtonBlock: kind(GhostButtonBlock, LoadingGhostButtonBlock),
  htmlText: kind(HTMLText, LoadingHTMLText),
  infoText: kind(InfoText, LoadingInfoText),
  onboardingTitleText: kind(OnboardingTitleText, LoadingOnboardingTitleText),
  pageDots: kind(PageDots),
  subtitleText: kind(SubtitleText, LoadingSubtitleText),
  text: kind(Text, LoadingText),
  titleDescriptionInfoText: kind(TitleDescriptionInfoText, LoadingTitleDescriptionInfoText),
  titleDescriptionText: kind(TitleDescriptionText, LoadingTitleDescriptionText),
  titleLargeTaglineOverlineText: kind(TitleLargeTaglineOverlineText, LoadingTitleLargeTaglineOverlineText),
  titleLargeTaglineText: kind(TitleLargeTaglineText, LoadingTitleLargeTaglineText),
  titleTaglineText: kind(TitleTaglineText, LoadingTitleTaglineText),
  titleTaglinesText: kind(TitleTaglinesText, LoadingTitleTaglinesText),
  titleText: kind(TitleText, LoadingTitleText),
  titleTextLarge: kind(TitleTextLarge, LoadingTitleTextLarge),
};
