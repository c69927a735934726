import { getString } from '@/core/texts/getString';
import type { ScreenSection } from '@/framework/content/types';
import { useMakeProductIconLinkedCard } from '@/framework/layouts/cards/useMakeProductIconLinkedCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useJorvoTipsCard } from '../model/useJorvoTipsCard';
import { getPageOfSubscription } from '../model/webPages';
import { FTVSubscriptionOverview } from './FTVSubscriptionOverview';
import { makeEquipmentSection } from './makeEquipmentSection';
import { makePeopleSection, makeProductCard } from './makeOverviewCards';
import { useBasicSubscriptionData } from './useBasicSubscriptionData';
import { useEquipment } from './useEquipment';
import { useGetJorvoApp } from './useGetJorvoApp';

const useTVSpecificData = (subscriptionId: string, productName: string) => ({
  equipment: useEquipment(subscriptionId),
  orderEquipmentLink: getPageOfSubscription('URLJorvoOrderEquipment', subscriptionId),
  manageChannelsURL: getPageOfSubscription('URLJorvoManage', subscriptionId),
  jorvoApp: useGetJorvoApp(productName),
});

export function TVSubscriptionOverviewScreen({
  params: { subscriptionId },
}: Pick<ScreenProps<'TVSubscriptionOverviewScreen'>, 'params'>) {
  const { subscriptionInfo, failure, refetch, userRoles } = useBasicSubscriptionData(subscriptionId);
  const openLink = useLinkOpener();
  const name = subscriptionInfo?.mainProduct?.names?.text || subscriptionInfo?.subscriptionName;
  const { equipment, orderEquipmentLink, manageChannelsURL, jorvoApp } = useTVSpecificData(
    subscriptionId,
    name || getString('PersonalOverviewScreen:tv_segment_jorvo'),
  );
  const tipsCard = useJorvoTipsCard();
  const channelsCard = useMakeProductIconLinkedCard({
    title: getString('tv_choose_channels_card_title'),
    productIcon: 'SorveloIcon',
    link: manageChannelsURL,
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
        { ...jorvoApp, props: { ...jorvoApp.props, isLoading: !subscriptionInfo } },
      ],
    },
    makeEquipmentSection(equipment, orderEquipmentLink ? () => openLink(orderEquipmentLink) : undefined),
    { key: 'tips', data: [tipsCard] },
    makePeopleSection(userRoles),
  ];
  return (
    <FTVSubscriptionOverview content={content} failure={failure} refetches={[refetch, equipment.refetch]} />
  );
}
