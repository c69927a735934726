import { useRef } from 'react';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import type { ScreenProps } from '@/framework/navigation/types';
import { useHeaderScrollToTop } from '@/framework/navigation/useHeaderScrollToTop';
import { useGetMobileSubscriptionsWithUser } from '../model/useGetMobileSubscriptionsWithUser';
import { makeFamilyContent } from './makeFamilyContent';

export function FamilyScreen({ navigation }: Pick<ScreenProps<'Family'>, 'navigation'>) {
  const { refetch, ...subscriptions } = useGetMobileSubscriptionsWithUser();
  const list = useRef<ContentListHandle>(null);
  useHeaderScrollToTop({ ref: list, isLargeHeader: true });
  return (
    <Screen
      ref={list}
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent(
        makeFamilyContent({
          ...subscriptions,
          onRetry: refetch,
          onOpenSubscription: (msisdn) => navigation.navigate('SubscriptionOverview', { msisdn }),
          onOpenFeature: (msisdn) => navigation.navigate('PromotedFeatureScreen', { msisdn }),
        }),
      )}
    />
  );
}
