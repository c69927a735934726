import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect, useRef } from 'react';
import { invalidateServices } from '@/core/cache/refetchAfterChange';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentListHandle } from '@/framework/layouts/ContentList';
import {
  HEADER_SHADOW_SCROLL_THRESHOLD,
  isHeaderShadowVisibleGlenvoScreen$,
} from '@/framework/navigation/headerState';
import type { ScreenProps } from '@/framework/navigation/types';
import { useHeaderScrollToTop } from '@/framework/navigation/useHeaderScrollToTop';
import { useHasGlenvo } from '../model/products/glenvo';
import { useSecurityRecords } from '../model/status/useSecurityRecords';
import { createGlenvoQuickActionsCard } from './createGlenvoQuickActionsCard';
import { useActionDelegateGlenvo } from './useActionDelegateGlenvo';
import { useGetGlenvoSecurityStatusStack } from './useGetGlenvoSecurityStatusStack';
import { useGetSecurityServicesCard } from './useGetSecurityServicesCard';
import { useGetTindvoCard } from './useGetTindvoCard';
import { useGetVeltrumZarezurerCard } from './useGetVeltrumZarezurerCard';

const bandHeight = 400;

/** The security tab of customers with Glenvo. Its header and the band behind it take the colour of their status. */
export function GlenvoOverviewScreen({ navigation }: Pick<ScreenProps<'SecurityScreen'>, 'navigation'>) {
  const list = useRef<ContentListHandle>(null);
  useHeaderScrollToTop({ ref: list, disableViewOffset: true });
  const { colors } = useKvadra().theme;
  const client = useQueryClient();
  const { refetch: refetchGlenvo } = useHasGlenvo();
  const { records, refetch } = useSecurityRecords(true);
  const actions = useActionDelegateGlenvo(navigation);
  const { stack, state: pageColour } = useGetGlenvoSecurityStatusStack({
    hasGlenvo: true,
    records,
    actions: { ...actions, onRetry: () => void refetch() },
  });
  const articles = useGetTindvoCard(actions);
  const statistics = useGetVeltrumZarezurerCard(actions.openVeltrumZarezurerInfo);
  const services = useGetSecurityServicesCard(actions.openSecurityServices);

  const backgroundColor = pageColour && colors[pageColour];
  useLayoutEffect(() => {
    navigation.setOptions({
      headerStyle: { backgroundColor },
      title: '',
      headerLargeTitleEnabled: false,
      headerBlurEffect: undefined,
      headerTransparent: false,
    });
  }, [navigation, backgroundColor]);

  return (
    <Screen
      ref={list}
      layout="default"
      topMargin="none"
      topBackground={pageColour && { color: pageColour, height: bandHeight }}
      onScroll={({ nativeEvent }) =>
        isHeaderShadowVisibleGlenvoScreen$.set(nativeEvent.contentOffset.y >= HEADER_SHADOW_SCROLL_THRESHOLD)
      }
      refreshHandlers={[
        // Returns no promise, so that the refresh spinner goes at once. The status updates when the answers arrive.
        () => {
          void refetchGlenvo();
          void refetch();
          // The cards of articles and statistics have queries of their own.
          void invalidateServices(client, ['tindvo', 'veltrum-zarezurer']);
        },
      ]}
      content={makeScreenContent([
        { data: [stack, createGlenvoQuickActionsCard(actions), articles, statistics, services] },
      ])}
    />
  );
}
