import { useLayoutEffect, useRef } from 'react';
import { useFeature } from '@/core/remote-config/useFeature';
import { getString } from '@/core/texts/getString';
import { Screen } from '@/framework/content/Screen';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import type { AppNavigationProp } from '@/framework/navigation/types';
import { useGetDefaultScreenOptions } from '@/framework/navigation/useGetDefaultScreenOptions';
import { useHeaderScrollToTop } from '@/framework/navigation/useHeaderScrollToTop';
import { useActionDelegateSecurity } from '../useActionDelegateSecurity';
import { makeConsumerSecurityContent } from './makeConsumerSecurityContent';
import { useSecurityScreenValues } from './useSecurityScreenValues';
import { useGetActiveInactiveServices, useGetRecommendedServices } from './useSecurityServices';

interface SecurityServicesScreenProps {
  params: { screenTitle?: string };
  navigation: Pick<AppNavigationProp, 'navigate' | 'setOptions'>;
}

/** The security services of one number. With Glenvo they are a page of their own, without it the security tab. */
export function SecurityServicesScreen({ params: { screenTitle }, navigation }: SecurityServicesScreenProps) {
  const list = useRef<ContentListHandle>(null);
  useHeaderScrollToTop({ ref: list, isLargeHeader: true });
  const defaultOptions = useGetDefaultScreenOptions();
  const title = screenTitle ?? getString('tab_security');
  useLayoutEffect(() => {
    navigation.setOptions({ ...defaultOptions, title, headerShadowVisible: false });
  }, [navigation, defaultOptions, title]);

  const actions = useActionDelegateSecurity(navigation);
  const values = useSecurityScreenValues(actions);
  const services = useGetActiveInactiveServices(values, actions.openServiceDetail);
  const recommendedServices = useGetRecommendedServices(values, actions.openServiceDetail);
  const hasSkeletons = useFeature('featureFlagEnableSkeletonLoading');
  const canChooseNumber = useFeature('featureFlagShowGlenvo');
  return (
    <Screen
      ref={list}
      layout="default"
      refreshHandlers={[values.refresh]}
      content={makeConsumerSecurityContent({
        values,
        hasSkeletons,
        ...services,
        recommendedServices,
        onPressSubscription: canChooseNumber
          ? actions.openSubscriptionPicker
          : actions.openPrimarySubscription,
        onSeeSubscriptions: () =>
          navigation.navigate('AvailableSubscriptionsScreen', { usePendingOrder: false }),
        onOrder: (productOfferId, subscriptionId) =>
          navigation.navigate('OrderInfoSecuritySubscriptionScreen', { productOfferId, subscriptionId }),
      })}
    />
  );
}
