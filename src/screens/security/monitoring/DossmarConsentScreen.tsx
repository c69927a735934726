import { getGetConsentQueryKey, postConsent } from '@/api-client';
import { updateBriefly } from '@/core/cache/updateOptimistically';
import { getString } from '@/core/texts/getString';
import { ConsentForm } from './ConsentForm';

/** Lets the customer consent to the monitoring of their credit. */
export function DossmarConsentScreen() {
  return (
    <ConsentForm
      description="dossmar_consent_screen_description"
      checkbox="dossmar_consent_screen_i_consent_button_title"
      checkboxPlace="content"
      confirm="generic_confirm"
      send={() => postConsent()}
      // The overview that follows mustn't ask for the consent again, nor, because of the old expiry date, for its
      // renewal.
      followUp={(queryClient) =>
        updateBriefly(queryClient, getGetConsentQueryKey(), () => ({ active: true }))
      }
      success={{
        title: getString('dossmar_is_activated_title'),
        description: getString('dossmar_is_activated_description'),
        primaryButtonLabel: getString('dossmar_activated_see_overview_button'),
        nextScreen: 'DossmarOverviewScreen',
      }}
    />
  );
}
