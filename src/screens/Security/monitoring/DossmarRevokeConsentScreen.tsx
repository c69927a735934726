import { useQueryClient } from '@tanstack/react-query';
import {
  getGetAlertsQueryKey,
  getGetConsentQueryKey,
  getGetDebtInformationQueryKey,
  revokeConsent,
} from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { useChange } from '@/screens/shared/useChange';
import { useConsentForm } from './useConsentForm';

export function DossmarRevokeConsentScreen() {
  const queryClient = useQueryClient();
  const { isBusy, run } = useChange(['debt-management']);
  const { box, buttons, refetch } = useConsentForm({
    checkbox: getString('dossmar_remove_consent_screen_checkbox_title'),
    confirm: getString('dossmar_revoke_consent_button'),
    isBusy,
    onConfirm: () =>
      run({
        send: async () => {
          await revokeConsent();
          // From here on we may not hold what the consent let us read.
          queryClient.setQueryData(getGetConsentQueryKey(), { active: false });
          for (const queryKey of [getGetDebtInformationQueryKey(), getGetAlertsQueryKey()])
            queryClient.removeQueries({ queryKey });
        },
        onSuccess: () => ({
          title: getString('dossmar_consent_revoked_title'),
          description: getString('dossmar_consent_revoked_description'),
          primaryButtonLabel: getString('generic_close'),
          nextScreen: 'SecurityScreen',
        }),
      }),
  });
  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch]}
      content={makeScreenContent([
        {
          type: 'blank',
          data: [
            {
              type: 'descriptionText',
              key: 'description',
              props: { description: getString('dossmar_remove_consent_screen_description') },
            },
          ],
        },
      ])}
      stickyFooter={makeScreenStack([box, buttons], 'revoke_footer', { canvas: true })}
    />
  );
}
