import { useRoute } from '@react-navigation/native';
import { trackOrder } from '@/access/analytics/events';
import { atLoginEnd } from '@/core/atLoginEnd';
import { useAnalyticsService } from '@/core/locator/ServiceLocatorContext';
import { getString } from '@/core/texts/getString';
import { FeedbackLayout } from '@/framework/layouts/FeedbackLayout';
import type { OrderAnalytics } from '@/framework/navigation/feedbackParams';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useTitle } from '@/framework/navigation/useTitle';
import { useTransitionEnd } from '@/platform/useTransitionEnd';
import { leaveFeedback } from './leaveFeedback';

/** Orders reported so far, by route key: the transition can end several times for one screen. */
const reported = new Map<string, OrderAnalytics>();
atLoginEnd(() => reported.clear());

/** Tells how an order or another change went. Most flows end here. */
export function FeedbackScreen({ params, navigation }: ScreenProps<'FeedbackScreen'>) {
  const { title, nextScreen, replaceCurrentScreen, descriptionButton, orderAnalytics } = params;
  const { tertiaryButtonLabel, tertiaryButtonOnPress } = params;
  const analyticsService = useAnalyticsService();
  const openLink = useLinkOpener();
  const { key } = useRoute();

  const screenTitle = params.screenTitle ?? title ?? getString('generic_error');
  useTitle(screenTitle);

  useTransitionEnd(() => {
    if (!orderAnalytics || reported.get(key) === orderAnalytics) return;
    reported.set(key, orderAnalytics);
    trackOrder(analyticsService, orderAnalytics);
  });

  return (
    <FeedbackLayout
      title={title ?? ''}
      headerTitle={screenTitle}
      body={params.description ?? ''}
      status={params.status}
      disclaimerText={params.disclaimer}
      contentButton={
        descriptionButton && {
          label: descriptionButton.label,
          onPress: () => openLink(descriptionButton.url, { openExternally: true }),
        }
      }
      primaryFooterButton={{
        label: params.primaryButtonLabel ?? getString('generic_continue'),
        onPress: () => leaveFeedback(navigation, nextScreen, replaceCurrentScreen),
      }}
      tertiaryFooterButton={
        tertiaryButtonLabel && tertiaryButtonOnPress
          ? {
              label: tertiaryButtonLabel,
              onPress: () => leaveFeedback(navigation, tertiaryButtonOnPress, replaceCurrentScreen),
            }
          : undefined
      }
    />
  );
}
