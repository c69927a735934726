import type { DebtAlerts, DebtConsent } from '@/api-client/services/debt-management/types';
import type { MonitoredAsset, MonitoringStatus } from '@/api-client/services/ru-ruriv/types';
import { getString, type TextKey } from '@/core/texts/getString';
import type { StackItem } from '@/framework/content/types';
import { makeFeedbackCard } from '@/framework/layouts/cards/makeFeedbackCard';
import { getDossmarConsentIsAlmostExpired } from '../model/status/getStatusInfo';
import { makeNewBreachCard } from '../model/status/makeNewBreachCard';
import type { SecurityActions } from '../useActionDelegateSecurity';
import {
  makeGetStartedWithDossmarCard,
  makeGetStartedWithLukamoCard,
  makeGetStartedWithNuvelWifiCard,
  makeRoDavorVerifyEmailNotificationCard,
} from './getStartedCards';
import type { NuvelPackage } from './useNuvelPackage';

interface PackageAlerts {
  packageOfferId: number;
  children: NuvelPackage['children'];
  isNew: boolean;
  monitoring?: MonitoringStatus;
  emails?: MonitoredAsset[];
  consent?: DebtConsent;
  credit?: DebtAlerts;
  isVpnInstalled: boolean;
  /** The VPN is on, and the card that says so is neither dismissed nor expired. */
  isVpnNewlyOn: boolean;
  isAbroad: boolean;
  actions: SecurityActions;
  onWelcomed: () => void;
  onVpnNoticed: () => void;
}

const makeWelcomeCard = (onWelcomed: () => void) =>
  makeFeedbackCard(getString('nuvel_pluss_promo_title'), getString('nuvel_pluss_intro_description'), 'info', {
    key: 'nuvel_intro_info',
    onDismiss: onWelcomed,
    primaryAction: { label: getString('generic_got_it'), action: onWelcomed },
  });

/** The whole card does what its button does. */
const makeActionCard = (
  key: string,
  state: 'critical' | 'warning',
  texts: [title: TextKey, description: TextKey, label: TextKey],
  action: () => void,
) =>
  makeFeedbackCard(getString(texts[0]), getString(texts[1]), state, {
    key,
    onPress: action,
    primaryAction: { label: getString(texts[2]), action },
  });

const makeVpnOnCard = (isAbroad: boolean, onNoticed: () => void) =>
  makeFeedbackCard(
    getString(
      isAbroad ? 'nuvel_vpn_on_abroad_notification_card_title' : 'nuvel_vpn_on_notification_card_title',
    ),
    getString(
      isAbroad
        ? 'nuvel_vpn_on_abroad_notification_card_description'
        : 'nuvel_vpn_on_notification_card_description',
    ),
    'success',
    {
      key: 'vpn_on_notification_card',
      primaryAction: { label: getString('generic_ok'), action: onNoticed },
    },
  );

/**
 * What asks for the attention of a customer with the NUVEL package. Unread data gives no card. `childProductSlots.ts` marks
 * the same on each product, and `getStatusInfo` decides for customers with Glenvo.
 */
export function makePackageAlerts(alerts: PackageAlerts): StackItem[] {
  const { packageOfferId, children, monitoring, emails, consent, isVpnInstalled, actions } = alerts;
  const { lukamo, dossmar, vpn } = children;
  const unverified = lukamo ? (emails ?? []).filter(({ verified }) => !verified) : [];
  const cards: (StackItem | false | undefined)[] = [
    alerts.isNew && makeWelcomeCard(alerts.onWelcomed),
    lukamo &&
      monitoring &&
      !monitoring.hasAssets &&
      makeGetStartedWithLukamoCard(packageOfferId, lukamo.productOfferId, actions.onAddLukamoEmail),
    lukamo && monitoring?.hasUnreadBreaches === true && makeNewBreachCard(actions.viewBreaches),
    dossmar &&
      alerts.credit?.hasAlerts &&
      makeActionCard(
        'dossmar_new_credit',
        'critical',
        [
          'DossmarOverviewScreen:alert_feedback_card_title',
          'dossmar_new_credit_description',
          'generic_see_more',
        ],
        actions.openDossmarOverview,
      ),
    ...unverified.map(({ id, text }) =>
      makeRoDavorVerifyEmailNotificationCard(id, text, actions.manageLukamoEmails),
    ),
    vpn &&
      !isVpnInstalled &&
      makeGetStartedWithNuvelWifiCard(packageOfferId, vpn.productOfferId, actions.openNUVELSetupScreen),
    vpn && alerts.isVpnNewlyOn && makeVpnOnCard(alerts.isAbroad, alerts.onVpnNoticed),
    dossmar &&
      consent &&
      !consent.active &&
      makeGetStartedWithDossmarCard(packageOfferId, dossmar.productOfferId, actions.openDossmarOverview),
    dossmar &&
      getDossmarConsentIsAlmostExpired(consent) &&
      makeActionCard(
        'dossmar_renew_consent',
        'warning',
        [
          'nuvel_pluss_dossmar_renew_consent_card_title',
          'nuvel_pluss_dossmar_renew_consent_card_description',
          'generic_renew_now',
        ],
        actions.openDossmarContent,
      ),
  ];
  return cards.filter((card) => !!card);
}
