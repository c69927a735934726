import glenvo from '@assets/overview/glenvo.svg';
import { useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useGetUserIds } from '@/api-client';
import { getErrorDescription } from '@/core/errors';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { useNetworkState } from '@/core/networkState';
import { getString } from '@/core/texts/getString';
import { ActivityIndicator } from '@/design-system/components/ActivityIndicator';
import { Badge } from '@/design-system/components/Badge';
import { CanvasButtonFixed } from '@/design-system/components/CanvasButtonFixed';
import { ErrorItem } from '@/design-system/components/ErrorItem';
import { Image } from '@/design-system/components/Image';
import { ListDescription } from '@/design-system/components/ListDescription';
import { OnboardingTitleText } from '@/design-system/components/OnboardingTitleText';
import { Text } from '@/design-system/components/Text';
import { ScrollView } from '@/design-system/elements/ScrollView';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useHorizontalLayoutPadding } from '@/design-system/theme/layoutWidths';
import type { ScreenProps } from '@/framework/navigation/types';
import { refetchOnce } from '@/screens/shared/reading/queryState';
import { useShoppingCartState } from '@/screens/shop/model/useShoppingCartState';
import { putChangeIntoCart } from './promotions/putChangeIntoCart';
import { useGetGlenvoPromoCardData } from './promotions/useGetGlenvoPromoCardData';

const advantages = [
  'GlenvoPromoScreen:list_item_3',
  'GlenvoPromoScreen:list_item_4',
  'GlenvoPromoScreen:list_item_5',
  'GlenvoPromoScreen:list_item_6',
  'GlenvoPromoScreen:list_item_7',
] as const;

function Picture() {
  const { height } = useWindowDimensions();
  const { spacing } = useKvadra().theme;
  return (
    <View>
      <Image source={glenvo} contentFit="cover" imageStyle={{ width: '100%', height: height / 2.2 }} />
      <View style={{ position: 'absolute', top: 0, left: spacing.M }}>
        <Badge label={getString('generic_nyhet')} size="XS" disableTopMargin />
      </View>
    </View>
  );
}

/** Presents the security subscription, and orders it for a number. */
export function GlenvoPromoScreen({ params, navigation }: ScreenProps<'GlenvoPromoScreen'>) {
  const { msisdn, subscriptionId } = params;
  const { colors, spacing } = useKvadra().theme;
  const paddingHorizontal = useHorizontalLayoutPadding();
  const { dispatcher } = useShoppingCartState();
  const { targetSubscription, currentSubscription, ...offer } = useGetGlenvoPromoCardData({
    id: msisdn,
    subscriptionProductId: subscriptionId,
  });

  // The order names who uses the number, which need not be the customer.
  const users = useGetUserIds(getPrefixForMsisdn(msisdn));
  const userId = users.data?.user;
  const reads = [...offer.reads, users];
  const unread = reads.find(({ data }) => data === undefined);
  const { isConnected } = useNetworkState();

  const order = () => {
    // A second press while the screen closes must not close another.
    if (!targetSubscription || !userId || !navigation.isFocused()) return;
    const change = {
      newSubscriptionProductId: targetSubscription.subscriptionProductId,
      newSubscriptionName: targetSubscription.name,
      msisdn,
      type: 'change',
      oldSubscriptionProductId: currentSubscription?.subscriptionProductId,
      subscriptionType: currentSubscription?.subscriptionType,
      customerSegmentId: undefined,
      simType: 'MULTI_SIM',
      userId,
    } as const;
    putChangeIntoCart(change, dispatcher);
    navigation.goBack();
    navigation.navigate('ShopStack', { state: { routes: [{ name: 'Shop' }, { name: 'CheckoutScreen' }] } });
  };

  const backgroundColor = colors['bg-neutral-primary'];
  // While the phone is offline, a read waits without loading.
  if (reads.some(({ isLoading }) => isLoading))
    return (
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor }}>
        <ActivityIndicator size="small" />
      </View>
    );
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={{ flex: 1, backgroundColor }}>
      {/* Nothing inside can be focused: the view itself must be, so that the keyboard can scroll it. */}
      <ScrollView tabIndex={0} style={{ flex: 1 }} contentContainerStyle={{ paddingBottom: spacing.L }}>
        <Picture />
        <View style={{ paddingHorizontal, paddingTop: spacing.L, gap: spacing.M }}>
          <OnboardingTitleText title={getString('GlenvoPromoScreen:title')} alignment="center" />
          <Text size="S">{getString('GlenvoPromoScreen:description')}</Text>
          <View style={{ gap: spacing.S }}>
            {advantages.map((key) => (
              <ListDescription key={key} icon="SuccessIcon" description={getString(key)} />
            ))}
          </View>
        </View>
      </ScrollView>
      <View style={{ paddingHorizontal, paddingVertical: spacing.M, gap: spacing.M }}>
        {unread ? (
          <>
            {isConnected ? (
              <ErrorItem title={getString('generic_error')} description={getErrorDescription(unread.error)} />
            ) : (
              <ErrorItem
                title={getString('network_error_no_connection_popup_title')}
                description={getString('network_error_no_connection_popup_body')}
              />
            )}
            <CanvasButtonFixed
              type="secondary"
              label={getString('generic_try_again')}
              onPress={() => reads.forEach((read) => void refetchOnce(read))}
            />
          </>
        ) : (
          <CanvasButtonFixed
            type="primary"
            label={getString('generic_change_to__format', { productName: getString('glenvo_product_name') })}
            onPress={order}
            disabled={!targetSubscription || !userId}
          />
        )}
      </View>
    </SafeAreaView>
  );
}
