import {
  getGetAlertsQueryKey,
  getGetConsentQueryKey,
  getGetDebtInformationQueryKey,
  revokeConsent,
} from '@/api-client';
import { updateBriefly } from '@/core/cache/updateOptimistically';
import { getString } from '@/core/texts/getString';
import { ConsentForm } from './ConsentForm';

export function DossmarRevokeConsentScreen() {
  return (
    <ConsentForm
      description="dossmar_remove_consent_screen_description"
      checkbox="dossmar_remove_consent_screen_checkbox_title"
      checkboxPlace="footer"
      confirm="dossmar_revoke_consent_button"
      send={() => revokeConsent()}
      followUp={(queryClient) => {
        updateBriefly(queryClient, getGetConsentQueryKey(), (consent) =>
          consent.active ? { ...consent, active: false } : consent,
        );
        // Without the consent the app may not keep the data that it has read.
        for (const queryKey of [getGetDebtInformationQueryKey(), getGetAlertsQueryKey()])
          queryClient.removeQueries({ queryKey });
      }}
      success={{
        title: getString('dossmar_consent_revoked_title'),
        description: getString('dossmar_consent_revoked_description'),
        primaryButtonLabel: getString('generic_close'),
        nextScreen: 'SecurityScreen',
      }}
    />
  );
}
