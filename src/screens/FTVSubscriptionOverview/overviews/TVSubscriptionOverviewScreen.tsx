import { getString } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import { useMakeProductIconLinkedCard } from '@/framework/layouts/cards/useMakeProductIconLinkedCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useBasicSubscriptionData } from '../model/useBasicSubscriptionData';
import { useJorvoTipsCard } from '../model/useJorvoTipsCard';
import { getPageOfSubscription } from '../model/webPages';
import { FTVSubscriptionOverview } from './FTVSubscriptionOverview';
import { makeEquipmentSection } from './makeEquipmentSection';
import { makePeopleSection, makeProductCard } from './makeOverviewCards';
import { useEquipment } from './useEquipment';
import { useGetJorvoApp } from './useGetJorvoApp';

export function TVSubscriptionOverviewScreen({
  params: { subscriptionId },
}: Pick<ScreenProps<'TVSubscriptionOverviewScreen'>, 'params'>) {
  const { subscriptionInfo, failure, refetch, userRoles } = useBasicSubscriptionData(subscriptionId);
  const openLink = useLinkOpener();
  const equipment = useEquipment(subscriptionId);
  const equipmentPage = getPageOfSubscription('URLJorvoOrderEquipment', subscriptionId);
  const name = subscriptionInfo?.mainProduct?.names?.text || subscriptionInfo?.subscriptionName;
  const appCard = useGetJorvoApp(name || getString('PersonalOverviewScreen:tv_segment_jorvo'));
  const tipsCard = useJorvoTipsCard();
  const channelsCard = useMakeProductIconLinkedCard({
    title: getString('tv_choose_channels_card_title'),
    productIcon: 'SorveloIcon',
    link: getPageOfSubscription('URLJorvoManage', subscriptionId),
    tagline: getString('tv_choose_channels_card_description'),
    key: 'streaming_app_card',
  });
  const content: ScreenSection[] = [
    {
      key: 'product',
      data: [
        makeProductCard(
          subscriptionInfo && {
            name,
            address: subscriptionInfo.address?.addressLine1,
            productIcon: 'JorvoIcon',
            prices: subscriptionInfo.mainProduct?.prices,
          },
        ),
        channelsCard,
        { ...appCard, props: { ...appCard.props, isLoading: !subscriptionInfo } },
      ],
    },
    makeEquipmentSection(equipment, equipmentPage ? () => openLink(equipmentPage) : undefined),
    { key: 'tips', data: [tipsCard] },
    makePeopleSection(userRoles),
  ];
  return (
    <FTVSubscriptionOverview content={content} failure={failure} refetches={[refetch, equipment.refetch]} />
  );
}
