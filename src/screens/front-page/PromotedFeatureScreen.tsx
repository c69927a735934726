import { useGetMobileSubscription } from '@/api-client';
import type { MobileSubscription, PromotedFeature } from '@/api-client/services/mobile-subscription/types';
import { openUrlSharingSystemBrowserContext } from '@/core/browser';
import { captureException } from '@/core/captureException';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem, ScreenSection } from '@/framework/content/types';
import { type LinkOpener, useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { refetchOnce } from '@/screens/shared/reading/queryState';

function makeFeature(feature: PromotedFeature, open: () => void, openLink: LinkOpener): OptionalItem[] {
  const { header = '', shortDescription, longDescription, urlToLargeImage, urlToSmallImage = '' } = feature;
  const picture: OptionalItem = urlToLargeImage && {
    type: 'heroImage',
    key: 'promoted_feature_header',
    props: { source: urlToLargeImage },
  };
  const title: ContentItem = {
    type: 'hardware',
    key: 'feature_icon',
    props: { hardwareUri: urlToSmallImage, title: header, tagline: shortDescription, isInteractive: false },
  };
  const action: ContentItem = {
    type: 'callToAction',
    key: 'feature_action',
    props: { label: getString('generic_open'), icon: 'ExternalLinkIcon', onPress: open },
  };
  return [
    makeScreenStack(
      [
        { fillWholeSlotWidth: true, fillWholeSlotHeight: true, blocks: [picture] },
        // Screen readers announce the button inside instead.
        { onPress: open, accessibilityRole: 'none', blocks: [title, action] },
      ],
      'feature_card',
    ),
    longDescription && {
      type: 'htmlText',
      key: 'long_description',
      props: { html: longDescription, linkOpener: openLink },
    },
  ];
}

const selectFeature = ({ promotedFeature }: MobileSubscription) => promotedFeature ?? null;

/** A feature that the operator promotes for a subscription, with a link to it. */
export function PromotedFeatureScreen({ params }: Pick<ScreenProps<'PromotedFeatureScreen'>, 'params'>) {
  const subscription = useGetMobileSubscription(getPrefixForMsisdn(params.msisdn), undefined, {
    query: { select: selectFeature },
  });
  const feature = subscription.data;
  const snackService = useSnackService();
  const openLink = useLinkOpener();
  useTitle(feature?.header);

  const open = () => {
    const address = feature?.urlToFeature;
    if (address) openUrlSharingSystemBrowserContext(address, snackService).catch(captureException);
    else snackService.showSnack(getString('generic_link_not_found'));
  };
  const section: ScreenSection = feature
    ? { key: 'feature', data: makeFeature(feature, open, openLink) }
    : {
        key: 'missing',
        data: makeMissingContent(subscription, {
          none: (say) => ({
            type: 'error',
            key: 'error_type',
            props: { title: getString('generic_error'), description: say('promoted_feature_not_found') },
          }),
        }),
      };
  return (
    <Screen
      layout="default"
      refreshHandlers={[() => refetchOnce(subscription)]}
      content={makeScreenContent([section])}
    />
  );
}
