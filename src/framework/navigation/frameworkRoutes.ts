import type { NextScreen, OrderAnalytics } from './feedbackParams';
import { bool, data, oneOf, optional, type Param, text } from './params';
import type { RouteRecords } from './routeRecord';

// Not checked: no link leads to the feedback screen, so the value comes from one of the app's own screens.
const nextScreen = text as Param<string> as Param<NextScreen>;

export const frameworkRoutes = {
  ContentNotFoundScreen: { pageTitle: 'generic_page_not_found', trackingId: 'content_not_found', path: '*' },
  FeedbackScreen: {
    presentation: 'modal',
    animation: 'fade_from_bottom',
    hasLargeTitle: false,
    trackingId: 'FeedbackScreen',
    params: {
      title: optional(text),
      description: optional(text),
      status: optional(oneOf('success', 'warning', 'critical', 'error', 'info')),
      nextScreen: optional(nextScreen),
      replaceCurrentScreen: optional(bool),
      disclaimer: optional(text),
      descriptionButton: optional(data<{ label: string; url: string }>()),
      primaryButtonLabel: optional(text),
      tertiaryButtonLabel: optional(text),
      tertiaryButtonOnPress: optional(nextScreen),
      screenTitle: optional(text),
      orderAnalytics: optional(data<OrderAnalytics>()),
    },
  },
} as const satisfies RouteRecords;
