import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useAAL3 } from '@/access/useAAL3';
import { deleteAlerts, getGetAlertsQueryKey, useGetConsent, useGetDebtInformation } from '@/api-client';
import { watchLoginEnd } from '@/core/atLoginEnd';
import { updateBriefly } from '@/core/cache/updateOptimistically';
import { usePreference } from '@/core/preferences/usePreference';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem, PropsOf, ScreenSection, StackSlot } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { useLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useSend } from '@/screens/shared/changing/useSend';
import { shownOnPage } from '@/screens/shared/changing/useTellFailure';
import { makeMissingContent, makeRefreshErrorCard } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { useKeepFresh } from '@/screens/shared/reading/useKeepFresh';
import { useCreditAlerts } from '../model/status/useCreditAlerts';
import { makeCreditIntroduction } from './makeCreditIntroduction';
import { mapDebtToDebtCard } from './makeLoanCards';

const makeShortcut = (key: string, props: PropsOf<'linkGroupItem'>): StackSlot => ({
  blocks: [{ type: 'linkGroupItem', key, props }],
});

/** The credit that is registered in the customer's name, for those who have consented. */
export function DossmarOverviewScreen({
  navigation,
}: Pick<ScreenProps<'DossmarOverviewScreen'>, 'navigation'>) {
  const [auth] = usePreference('auth');
  const [hasAAL3, requestAAL3] = useAAL3(auth, (params) =>
    navigation.navigate('Intro', { ...params, nextScreen: 'DossmarConsentScreen' }),
  );
  const [isExpanded, setIsExpanded] = useState(false);
  const consent = useGetConsent();
  const isActive = consent.data?.active === true;
  const debt = useGetDebtInformation({ query: { enabled: isActive } });
  const alerts = useCreditAlerts(consent.data);
  // The list is read again with the alerts, so that it has the new credit that an alert is about.
  useKeepFresh(() => alerts && Promise.all([alerts.refetch(), debt.refetch()]));
  const openLink = useLinkOpener();
  const queryClient = useQueryClient();
  const { run } = useSend('credit alerts', ['debt-management']);

  const dismissAlerts = async () => {
    const hasLoginEnded = watchLoginEnd();
    // The card goes at once, and comes back if it couldn't be dismissed or the service still reports a change.
    await queryClient.cancelQueries({ queryKey: getGetAlertsQueryKey() });
    queryClient.setQueryData(getGetAlertsQueryKey(), { hasAlerts: false });
    run({
      send: () =>
        deleteAlerts().catch((error: unknown) => {
          // By then another customer may have logged in.
          if (!hasLoginEnded()) queryClient.setQueryData(getGetAlertsQueryKey(), { hasAlerts: true });
          throw error;
        }),
      followUp: () => updateBriefly(queryClient, getGetAlertsQueryKey(), () => ({ hasAlerts: false })),
      onFailure: shownOnPage,
    });
  };

  const makeAlert = (): OptionalItem => {
    if (!alerts) return undefined;
    if (!alerts.data)
      return alerts.error && makeReadErrorCard(alerts.error, alerts.refetch, { key: 'alerts_error' });
    if (!alerts.data.hasAlerts) return undefined;
    return makeFeedbackCard(
      getString('DossmarOverviewScreen:alert_feedback_card_title'),
      getString('DossmarOverviewScreen:alert_feedback_card_description'),
      'critical',
      { onDismiss: () => void dismissAlerts() },
    );
  };
  const makeLoans = (): OptionalItem[] => {
    const { data } = debt;
    const key = 'loans_error';
    if (!data) return makeMissingContent(debt, { key });
    return [
      ...mapDebtToDebtCard((loan) => navigation.navigate('DossmarCreditDetailsScreen', { loan }), data.loans),
      makeRefreshErrorCard(debt, { key }),
    ];
  };
  const makeCreditOverview = (): ScreenSection[] => [
    { key: 'about', data: [makeText('body', getString('dosmar_overview_body'))] },
    { key: 'alert', data: [makeAlert()] },
    { title: getString('dosmar_overview_credits_section_title'), data: makeLoans() },
    {
      title: getString('lukamo_shortcut_title'),
      data: [
        makeScreenStack(
          [
            makeShortcut('read_more', {
              text: getString('dosmar_overview_read_more_label'),
              icon: 'ExternalLinkIcon',
              onPress: () => openLink(remoteText('URLAboutDossmar')),
            }),
            makeShortcut('revoke_consent', {
              text: getString('dossmar_revoke_consent_button'),
              icon: 'TrashcanIcon',
              onPress: () => navigation.navigate('DossmarRevokeConsentScreen'),
            }),
          ],
          'shortcuts',
          { canvas: true },
        ),
      ],
    },
  ];

  const makeSections = (): ScreenSection[] => {
    if (isActive) return makeCreditOverview();
    if (consent.data) return makeCreditIntroduction(isExpanded, () => setIsExpanded((current) => !current));
    return [{ data: makeMissingContent(consent) }];
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={[consent.refetch, ...(alerts ? [debt.refetch, alerts.refetch] : [])]}
      content={makeScreenContent(makeSections())}
      stickyFooter={
        consent.data && !isActive
          ? makeButton('activate', {
              label: getString('generic_activate'),
              onPress: hasAAL3 ? () => navigation.navigate('DossmarConsentScreen') : requestAAL3,
            })
          : undefined
      }
    />
  );
}
