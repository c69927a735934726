import { Accordion, LoadingAccordion } from '@/design-system/components/Accordion';
import { ActivityIndicator } from '@/design-system/components/ActivityIndicator';
import { AvatarGraphic, LoadingAvatarGraphic } from '@/design-system/components/AvatarGraphic';
import { AvatarIcon } from '@/design-system/components/AvatarIcon';
import { Badge, LoadingBadge } from '@/design-system/components/Badge';
import { BrandableButton, LoadingBrandableButton } from '@/design-system/components/BrandableButton';
import { Button, LoadingButton } from '@/design-system/components/Button';
import { CallToAction, LoadingCallToAction } from '@/design-system/components/CallToAction';
import {
  CanvasButtonDynamic,
  LoadingCanvasButtonDynamic,
} from '@/design-system/components/CanvasButtonDynamic';
import { CanvasButtonFixed } from '@/design-system/components/CanvasButtonFixed';
import { CanvasListItem, LoadingCanvasListItem } from '@/design-system/components/CanvasListItem';
import { CheckboxItem, LoadingCheckboxItem } from '@/design-system/components/CheckboxItem';
import { CircleIcon } from '@/design-system/components/CircleIcon';
import { CircleIconFeedback } from '@/design-system/components/CircleIconFeedback';
import { CircleIconGraphic } from '@/design-system/components/CircleIconGraphic';
import { CircleIconUI, LoadingCircleIconGraphic } from '@/design-system/components/CircleIconUI';
import { ContentSeparatorWithTooltip } from '@/design-system/components/ContentSeparatorWithTooltip';
import { DatePicker, LoadingDatePicker } from '@/design-system/components/DatePicker';
import {
  DescriptionIconText,
  LoadingDescriptionIconText,
} from '@/design-system/components/DescriptionIconText';
import { DescriptionInfo } from '@/design-system/components/DescriptionInfo';
import {
  DescriptionInfoHorizontalText,
  LoadingDescriptionInfoHorizontalText,
} from '@/design-system/components/DescriptionInfoHorizontalText';
import {
  DescriptionInfoText,
  LoadingDescriptionInfoText,
} from '@/design-system/components/DescriptionInfoText';
import { DescriptionText, LoadingDescriptionText } from '@/design-system/components/DescriptionText';
import { Details, LoadingDetails } from '@/design-system/components/Details';
import {
  DetailsFilledButtonBlock,
  LoadingDetailsFilledButtonBlock,
} from '@/design-system/components/DetailsFilledButtonBlock';
import {
  DetailsGhostButtonBlock,
  LoadingDetailsGhostButtonBlock,
} from '@/design-system/components/DetailsGhostButtonBlock';
import { DetailsIconText, LoadingDetailsIconText } from '@/design-system/components/DetailsIconText';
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
import { DisplayItem, LoadingDisplayItem } from '@/design-system/components/DisplayItem';
import { ErrorItem, LoadingErrorItem } from '@/design-system/components/ErrorItem';
import { ErrorVertical, LoadingErrorVertical } from '@/design-system/components/ErrorVertical';
import { Feedback, LoadingFeedback } from '@/design-system/components/Feedback';
import { FilledButtonBlock, LoadingFilledButtonBlock } from '@/design-system/components/FilledButtonBlock';
import { FlagIcon } from '@/design-system/components/FlagIcon';
import { GhostButtonBlock, LoadingGhostButtonBlock } from '@/design-system/components/GhostButtonBlock';
import { HardwareIcon } from '@/design-system/components/HardwareIcon';
import { HardwareVertical } from '@/design-system/components/HardwareVertical';
import { HeroImage, LoadingHeroImage } from '@/design-system/components/HeroImage';
import { Highlight, LoadingHighlight } from '@/design-system/components/Highlight';
import { HTMLText, LoadingHTMLText } from '@/design-system/components/HTMLText';
import { LoadingIllustratedLayout } from '@/design-system/components/IllustratedLayout';
import { LoadingIllustratedLayoutVertical } from '@/design-system/components/IllustratedLayoutVertical';
import { Image, LoadingImage } from '@/design-system/components/Image';
import { InfoText, LoadingInfoText } from '@/design-system/components/InfoText';
import { Link, LoadingLink } from '@/design-system/components/Link';
import { LinkGroupItem, LoadingLinkGroupItem } from '@/design-system/components/LinkGroupItem';
import { LinkListItem, LoadingLinkListItem } from '@/design-system/components/LinkListItem';
import { ListDescription, LoadingListDescription } from '@/design-system/components/ListDescription';
import {
  ListDescriptionInfo,
  LoadingListDescriptionInfo,
} from '@/design-system/components/ListDescriptionInfo';
import {
  ListDescriptionInfoDetailsRight,
  LoadingListDescriptionInfoDetailsRight,
} from '@/design-system/components/ListDescriptionInfoDetailsRight';
import { ListDetailsInfo, LoadingListDetailsInfo } from '@/design-system/components/ListDetailsInfo';
import { ListDetailsText, LoadingListDetailsText } from '@/design-system/components/ListDetailsText';
import { ListInfoText, LoadingListInfoText } from '@/design-system/components/ListInfoText';
import {
  ListStrongTextLeftRight,
  LoadingListStrongTextLeftRight,
} from '@/design-system/components/ListStrongTextLeftRight';
import {
  ListStrongTextLeftRightInfo,
  LoadingListStrongTextLeftRightInfo,
} from '@/design-system/components/ListStrongTextLeftRightInfo';
import {
  ListTextLeftButtonRight,
  LoadingListTextLeftButtonRight,
} from '@/design-system/components/ListTextLeftButtonRight';
import { ListTextLeftRight, LoadingListTextLeftRight } from '@/design-system/components/ListTextLeftRight';
import {
  ListTitleDescription,
  LoadingListTitleDescription,
} from '@/design-system/components/ListTitleDescription';
import { ListTitleTagline, LoadingListTitleTagline } from '@/design-system/components/ListTitleTagline';
import {
  LoadingOnboardingTitleText,
  OnboardingTitleText,
} from '@/design-system/components/OnboardingTitleText';
import {
  LoadingOverlineDisplayDetailsText,
  OverlineDisplayDetailsText,
} from '@/design-system/components/OverlineDisplayDetailsText';
import { ProductIcon } from '@/design-system/components/ProductIcon';
import {
  LoadingProductIconRightTitleDescription,
  ProductIconRightTitleDescription,
} from '@/design-system/components/ProductIconRightTitleDescription';
import {
  LoadingProductIconRightTitleTagline,
  ProductIconRightTitleTagline,
} from '@/design-system/components/ProductIconRightTitleTagline';
import { ProductIconVertical } from '@/design-system/components/ProductIconVertical';
import { ProgressIndicator } from '@/design-system/components/ProgressIndicator';
import { ProgressingUsage } from '@/design-system/components/ProgressingUsage';
import { LoadingQuickActionButton, QuickActionButton } from '@/design-system/components/QuickActionButton';
import { LoadingQuickActionGroup, QuickActionGroup } from '@/design-system/components/QuickActionGroup';
import { LoadingRadioButtonItem, RadioButtonItem } from '@/design-system/components/RadioButtonItem';
import { LoadingSecurityStatus, SecurityStatus } from '@/design-system/components/SecurityStatus';
import { LoadingSegmentedButton, SegmentedButton } from '@/design-system/components/SegmentedButton';
import {
  LoadingSegmentedButtonGroup,
  SegmentedButtonGroup,
} from '@/design-system/components/SegmentedButtonGroup';
import {
  LoadingStandaloneProductIcon,
  StandaloneProductIcon,
} from '@/design-system/components/StandaloneProductIcon';
import { LoadingStandaloneUIIcon, StandaloneUIIcon } from '@/design-system/components/StandaloneUIIcon';
import { LoadingStatusTag, StatusTag } from '@/design-system/components/StatusTag';
import { SubscriptionCarousel } from '@/design-system/components/SubscriptionCarousel';
import { LoadingSubtitleText, SubtitleText } from '@/design-system/components/SubtitleText';
import { LoadingSupportiveText, SupportiveText } from '@/design-system/components/SupportiveText';
import { LoadingSwitchItem, SwitchItem } from '@/design-system/components/SwitchItem';
import { LoadingTermsAndConditions, TermsAndConditions } from '@/design-system/components/TermsAndConditions';
import { LoadingText, Text } from '@/design-system/components/Text';
import { LoadingTextField, TextField } from '@/design-system/components/TextField';
import { LoadingTextWithIcon, TextWithIcon } from '@/design-system/components/TextWithIcon';
import { LoadingTextWithPadding, TextWithPadding } from '@/design-system/components/TextWithPadding';
import { TitleDescription } from '@/design-system/components/TitleDescription';
import {
  LoadingTitleDescriptionInfoText,
  TitleDescriptionInfoText,
} from '@/design-system/components/TitleDescriptionInfoText';
import {
  LoadingTitleDescriptionText,
  TitleDescriptionText,
} from '@/design-system/components/TitleDescriptionText';
import { TitleLargeTagline } from '@/design-system/components/TitleLargeTagline';
import {
  LoadingTitleLargeTaglineOverlineText,
  TitleLargeTaglineOverlineText,
} from '@/design-system/components/TitleLargeTaglineOverlineText';
import {
  LoadingTitleLargeTaglineText,
  TitleLargeTaglineText,
} from '@/design-system/components/TitleLargeTaglineText';
import { TitleTagline } from '@/design-system/components/TitleTagline';
import { LoadingTitleTaglinesText, TitleTaglinesText } from '@/design-system/components/TitleTaglinesText';
import { LoadingTitleTaglineText, TitleTaglineText } from '@/design-system/components/TitleTaglineText';
import { LoadingTitleText, TitleText } from '@/design-system/components/TitleText';
import { LoadingTitleTextLarge, TitleTextLarge } from '@/design-system/components/TitleTextLarge';
import { UnlimitedUsage } from '@/design-system/components/UnlimitedUsage';
import { LoadingUsage } from '@/design-system/components/UsageMeter';
import { PageDots } from '../layouts/PageDots';
import { heavyKind, kind } from './kind';

/** Every kind of content item with its component and skeleton; `ContentItem` follows from it. In alphabetical order. */
export const kinds = {
  accordion: kind(Accordion, LoadingAccordion),
  activityIndicator: kind(ActivityIndicator),
  avatarGraphic: kind(AvatarGraphic, LoadingAvatarGraphic),
  avatarIcon: kind(AvatarIcon, LoadingIllustratedLayout),
  badge: kind(Badge, LoadingBadge),
  brandableButton: kind(BrandableButton, LoadingBrandableButton),
  button: kind(Button, LoadingButton),
  callToAction: kind(CallToAction, LoadingCallToAction),
  canvasButtonDynamic: kind(CanvasButtonDynamic, LoadingCanvasButtonDynamic),
  canvasButtonFixed: kind(CanvasButtonFixed, LoadingButton),
  canvasListItem: kind(CanvasListItem, LoadingCanvasListItem),
  checkboxItem: kind(CheckboxItem, LoadingCheckboxItem),
  circleIcon: kind(CircleIcon, LoadingIllustratedLayout),
  circleIconFeedback: kind(CircleIconFeedback, LoadingCircleIconGraphic),
  circleIconGraphic: kind(CircleIconGraphic, LoadingCircleIconGraphic),
  circleIconUI: kind(CircleIconUI, LoadingCircleIconGraphic),
  contentSeparator: kind(ContentSeparatorWithTooltip),
  datePicker: kind(DatePicker, LoadingDatePicker),
  descriptionIconText: kind(DescriptionIconText, LoadingDescriptionIconText),
  descriptionInfo: kind(DescriptionInfo, LoadingDescriptionInfoText, (props) => ({
    ...props,
    info: props.info ?? '',
  })),
  descriptionInfoHorizontalText: kind(DescriptionInfoHorizontalText, LoadingDescriptionInfoHorizontalText),
  descriptionInfoText: kind(DescriptionInfoText, LoadingDescriptionInfoText),
  descriptionText: kind(DescriptionText, LoadingDescriptionText),
  details: kind(Details, LoadingDetails),
  detailsFilledButtonBlock: kind(DetailsFilledButtonBlock, LoadingDetailsFilledButtonBlock),
  detailsGhostButtonBlock: kind(DetailsGhostButtonBlock, LoadingDetailsGhostButtonBlock),
  detailsIconText: kind(DetailsIconText, LoadingDetailsIconText),
  detailsInfoHorizontalText: kind(DetailsInfoHorizontalText, LoadingDetailsInfoHorizontalText),
  detailsManySupportText: kind(DetailsManySupportText, LoadingDetailsManySupportText),
  detailsSupportText: kind(DetailsSupportText, LoadingDetailsSupportText),
  detailsText: kind(DetailsText, LoadingDetailsText),
  disclaimerText: kind(DisclaimerText, LoadingDisclaimerText),
  displayItem: kind(DisplayItem, LoadingDisplayItem),
  error: kind(ErrorItem, LoadingErrorItem),
  errorVertical: kind(ErrorVertical, LoadingErrorVertical),
  feedback: kind(Feedback, LoadingFeedback),
  filledButtonBlock: kind(FilledButtonBlock, LoadingFilledButtonBlock),
  flag: kind(FlagIcon, LoadingIllustratedLayout),
  ghostButtonBlock: kind(GhostButtonBlock, LoadingGhostButtonBlock),
  hardware: kind(HardwareIcon, LoadingIllustratedLayout),
  hardwareVertical: kind(HardwareVertical, LoadingIllustratedLayoutVertical),
  heroImage: kind(HeroImage, LoadingHeroImage),
  highlight: kind(Highlight, LoadingHighlight),
  htmlText: kind(HTMLText, LoadingHTMLText),
  image: kind(Image, LoadingImage),
  infoText: kind(InfoText, LoadingInfoText),
  link: kind(Link, LoadingLink),
  linkGroupItem: kind(LinkGroupItem, LoadingLinkGroupItem),
  linkListItem: kind(LinkListItem, LoadingLinkListItem),
  listDescription: kind(ListDescription, LoadingListDescription),
  listDescriptionInfo: kind(ListDescriptionInfo, LoadingListDescriptionInfo),
  listDescriptionInfoDetailsRight: kind(
    ListDescriptionInfoDetailsRight,
    LoadingListDescriptionInfoDetailsRight,
  ),
  listDetailsInfo: kind(ListDetailsInfo, LoadingListDetailsInfo),
  listDetailsText: kind(ListDetailsText, LoadingListDetailsText),
  listInfoText: kind(ListInfoText, LoadingListInfoText),
  listStrongTextLeftRight: kind(ListStrongTextLeftRight, LoadingListStrongTextLeftRight),
  listStrongTextLeftRightInfo: kind(ListStrongTextLeftRightInfo, LoadingListStrongTextLeftRightInfo),
  listTextLeftButtonRight: kind(ListTextLeftButtonRight, LoadingListTextLeftButtonRight),
  listTextLeftRight: kind(ListTextLeftRight, LoadingListTextLeftRight),
  listTitleDescription: kind(ListTitleDescription, LoadingListTitleDescription),
  listTitleTagline: kind(ListTitleTagline, LoadingListTitleTagline),
  lottieView: heavyKind(() =>
    import('@/design-system/components/LottieView').then((file) => file.LottieView),
  ),
  multiVideo: heavyKind(() =>
    import('@/design-system/components/MultiVideo').then((file) => file.MultiVideo),
  ),
  onboardingTitleText: kind(OnboardingTitleText, LoadingOnboardingTitleText),
  overlineDisplayDetailsText: kind(OverlineDisplayDetailsText, LoadingOverlineDisplayDetailsText),
  pageDots: kind(PageDots),
  productIcon: kind(ProductIcon, LoadingIllustratedLayout),
  productIconRightTitleDescription: kind(
    ProductIconRightTitleDescription,
    LoadingProductIconRightTitleDescription,
  ),
  productIconRightTitleTagline: kind(ProductIconRightTitleTagline, LoadingProductIconRightTitleTagline),
  productIconVertical: kind(ProductIconVertical, LoadingIllustratedLayoutVertical),
  progressIndicator: kind(ProgressIndicator),
  progressingUsage: kind(ProgressingUsage, LoadingUsage),
  quickActionButton: kind(QuickActionButton, LoadingQuickActionButton),
  quickActionGroup: kind(QuickActionGroup, LoadingQuickActionGroup),
  radioButtonItem: kind(RadioButtonItem, LoadingRadioButtonItem),
  reanimatedLottieView: heavyKind(() =>
    import('@/design-system/components/LottieView').then((file) => file.ReanimatedLottieView),
  ),
  securityStatus: kind(SecurityStatus, LoadingSecurityStatus),
  segmentedButton: kind(SegmentedButton, LoadingSegmentedButton),
  segmentedButtonGroup: kind(SegmentedButtonGroup, LoadingSegmentedButtonGroup),
  standaloneProductIcon: kind(StandaloneProductIcon, LoadingStandaloneProductIcon),
  standaloneUIIcon: kind(StandaloneUIIcon, LoadingStandaloneUIIcon),
  statusTag: kind(StatusTag, LoadingStatusTag),
  subCarousel: kind(SubscriptionCarousel, SubscriptionCarousel, (props) => ({ ...props, isLoading: true })),
  subtitleText: kind(SubtitleText, LoadingSubtitleText),
  supportiveText: kind(SupportiveText, LoadingSupportiveText),
  switchItem: kind(SwitchItem, LoadingSwitchItem),
  termsAndConditions: kind(TermsAndConditions, LoadingTermsAndConditions),
  text: kind(Text, LoadingText),
  textField: kind(TextField, LoadingTextField),
  textWithIcon: kind(TextWithIcon, LoadingTextWithIcon),
  textWithPadding: kind(TextWithPadding, LoadingTextWithPadding),
  titleDescription: kind(TitleDescription, LoadingTitleDescriptionText),
  titleDescriptionInfoText: kind(TitleDescriptionInfoText, LoadingTitleDescriptionInfoText),
  titleDescriptionText: kind(TitleDescriptionText, LoadingTitleDescriptionText),
  titleLargeTagline: kind(TitleLargeTagline, LoadingTitleLargeTaglineText),
  titleLargeTaglineOverlineText: kind(TitleLargeTaglineOverlineText, LoadingTitleLargeTaglineOverlineText),
  titleLargeTaglineText: kind(TitleLargeTaglineText, LoadingTitleLargeTaglineText),
  titleTagline: kind(TitleTagline, LoadingTitleTaglineText, (props) => ({
    ...props,
    tagline: props.tagline ?? '',
  })),
  titleTaglinesText: kind(TitleTaglinesText, LoadingTitleTaglinesText),
  titleTaglineText: kind(TitleTaglineText, LoadingTitleTaglineText),
  titleText: kind(TitleText, LoadingTitleText),
  titleTextLarge: kind(TitleTextLarge, LoadingTitleTextLarge),
  unlimitedUsage: kind(UnlimitedUsage, LoadingUsage),
  video: heavyKind(() => import('@/design-system/components/Video').then((file) => file.Video)),
};
