import type { UXSignalProps } from '@/access/surveys';
import { getString } from '@/core/texts/getString';
import type { ContentItem, ScreenSection } from '@/framework/content/types';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import { useAppNavigation } from '@/framework/navigation/useAppNavigation';
import type { IdentityRow } from './getUserRoles';
import { type Equipment, makeEquipmentSection } from './makeEquipmentSection';
import { makePeopleSection, makeProductCard, type ShownProduct } from './makeOverviewCards';
import { useBenefitCards } from './useBenefitCards';
import { useFeedbackCard } from './useFeedbackCard';
import type { SpeedChange } from './useSpeedChange';

interface BroadbandOverview {
  subscriptionId: string;
  /** Missing while it is read. */
  product?: ShownProduct;
  speedChange?: SpeedChange;
  equipment: Equipment;
  orderEquipmentLink?: string;
  userRoles: readonly IdentityRow[];
  feedbackPrompt?: UXSignalProps;
}

/** The overview of broadband, over a cable or the mobile network. */
export function useFTVScreenContent(overview: BroadbandOverview): ScreenSection[] {
  const { subscriptionId, product, speedChange, equipment, orderEquipmentLink, userRoles } = overview;
  const navigation = useAppNavigation();
  const openLink = useLinkOpener();
  const benefits = useBenefitCards();
  const feedbackCard = useFeedbackCard(overview.feedbackPrompt);

  const speedButton = ({ webPage }: SpeedChange): ContentItem => ({
    type: 'canvasButtonDynamic',
    key: 'speed_card_row_3',
    props: {
      type: 'secondary',
      alignment: 'left',
      label: getString('generic_change_speed'),
      onPress: () =>
        webPage === undefined
          ? navigation.navigate('ChangeInternetSpeedScreen', { subscriptionId })
          : openLink(webPage),
    },
  });
  return [
    { key: 'product', data: [makeProductCard(product), speedChange && speedButton(speedChange)] },
    { key: 'customerFeedback', data: [feedbackCard] },
    makeEquipmentSection(equipment, orderEquipmentLink ? () => openLink(orderEquipmentLink) : undefined),
    { key: 'benefits', title: getString('ftv_veltrum_benefits'), data: benefits },
    makePeopleSection(userRoles),
  ];
}
