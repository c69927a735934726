import type { PartnerContent, PartnerStatus, StreamingBundle } from '@/api-client/services/lyndaro/types';
import { getString } from '@/core/texts/getString';
import type { ContentItem } from '@/framework/content/types';
import { makeHardwareIconCard } from '@/framework/layouts/cards/makeHardwareIconCard';

export interface LyndaroBundleServices {
  bundleKey: string;
  services: ContentItem[];
}

/** The partner services of each streaming bundle, with the way to activate those that aren't yet. */
export const getLyndaroServices = (
  bundles: StreamingBundle[],
  contents: PartnerContent[] | undefined,
  statuses: PartnerStatus[],
  openLink: (address: string) => void,
): LyndaroBundleServices[] =>
  bundles.flatMap(({ bundleId, subscribedPlanVariant }) => {
    if (!subscribedPlanVariant) return [];
    const services = subscribedPlanVariant.flatMap(({ partnerId }) => {
      const partner = contents?.find((content) => content.partnerId === partnerId);
      if (!partner?.partnerName) return [];
      const status = statuses.find((known) => known.bundleId === bundleId && known.partnerId === partnerId);
      const { activated, partnerActivationUrl } = status?.thirdPartyStatus ?? {};
      return makeHardwareIconCard({
        title: partner.partnerName,
        hardwareUri: partner.logo?.src ?? '',
        key: partnerId,
        statusTagText: activated
          ? undefined
          : getString(status ? 'PersonalOverviewScreen:lyndaro_service_not_activated' : 'generic_unknown'),
        callToActionProps:
          activated === false && partnerActivationUrl
            ? {
                label: getString('generic_activate'),
                icon: 'ExternalLinkIcon',
                onPress: () => openLink(partnerActivationUrl),
              }
            : undefined,
      });
    });
    return { bundleKey: bundleId, services };
  });
