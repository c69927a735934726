import { getString } from '@/core/texts/getString';
import { bool, optional, text } from '@/framework/navigation/params';
import type { RouteRecords } from '@/framework/navigation/routeRecord';

export const loginRoutes = {
  Intro: {
    title: ({ context, isEscalation }) =>
      getString(context || isEscalation ? 'bankid_verification_screen_title' : 'intro_log_in'),
    presentation: 'modal',
    animation: 'fade_from_bottom',
    hasLargeTitle: false,
    close: 'goBack',
    trackingId: 'intro_screen_auth_changes',
    // Optional, since a step-up of the app's own has none.
    path: 'login/:context?',
    initialParams: { isScopeUpdate: false, isEscalation: false },
    params: {
      context: optional(text),
      isScopeUpdate: optional(bool),
      isEscalation: optional(bool),
      nextScreen: optional(text),
    },
  },
} as const satisfies RouteRecords;
