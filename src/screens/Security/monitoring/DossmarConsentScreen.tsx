import { useQueryClient } from '@tanstack/react-query';
import { getGetConsentQueryKey, postConsent } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';
import { useChange } from '@/screens/shared/useChange';
import { useConsentForm } from './useConsentForm';

/** Lets the customer consent to the monitoring of their credit. */
export function DossmarConsentScreen() {
  const queryClient = useQueryClient();
  const { isBusy, run } = useChange(['debt-management']);
  const { box, buttons, refetch } = useConsentForm({
    checkbox: getString('dossmar_consent_screen_i_consent_button_title'),
    confirm: getString('generic_confirm'),
    isBusy,
    onConfirm: () =>
      run({
        send: async () => {
          await postConsent();
          // The overview that follows mustn't ask for the consent once more.
          queryClient.setQueryData(getGetConsentQueryKey(), { active: true });
        },
        onSuccess: () => ({
          title: getString('dossmar_is_activated_title'),
          description: getString('dossmar_is_activated_description'),
          primaryButtonLabel: getString('dossmar_activated_see_overview_button'),
          nextScreen: 'DossmarOverviewScreen',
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
          key: 'statement',
          data: [
            {
              type: 'descriptionText',
              key: 'description',
              props: { description: getString('dossmar_consent_screen_description') },
            },
          ],
        },
        { type: 'blank', key: 'consent', data: [makeScreenStack([box], 'consent')] },
      ])}
      stickyFooter={makeScreenStack([buttons], 'consent_footer', { canvas: true })}
    />
  );
}
