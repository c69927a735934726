import { useState } from 'react';
import {
  getGetConfigForTwinNumberQueryKey,
  updateTwinConfig,
  useGetConfigForTwinNumber,
  useGetMobileSubscription,
} from '@/api-client';
import type { NewTwinConfig } from '@/api-client/services/mobile-traffic-configuration/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { getString } from '@/core/texts/getString';
import { makeButton, makeSpinner, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { OptionalItem } from '@/framework/content/types';
import { useTrustedLinkOpener } from '@/framework/navigation/linkOpener';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { failureOf } from '@/screens/shared/reading/failureOf';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { areCallsChanging, completeTwinConfig, makeTwinSettings } from './makeTwinSettings';

export function ChangeTwinSettingsScreen({
  params: { simMsisdn, msisdn },
}: Pick<ScreenProps<'ChangeTwinSettingsScreen'>, 'params'>) {
  const endUserId = getPrefixForMsisdn(msisdn || simMsisdn);
  // The customer may be back within a minute from the page about calls, and all settings are saved together.
  const {
    data: config,
    error,
    failureReason,
    isFetching,
    refetch,
  } = useGetConfigForTwinNumber(endUserId, { query: { staleTime: 0 } });
  const subscription = useGetMobileSubscription(endUserId);
  // Kept apart from what is read: a setting that the customer leaves alone is saved as the service last told it.
  const [changes, setChanges] = useState<Partial<NewTwinConfig>>({});
  const openLink = useTrustedLinkOpener();
  const { isBusy, run } = useChange(`SIM card of ${simMsisdn}`, invalidatedBySubscriptionChange);

  const save = (settings: NewTwinConfig) =>
    run({
      send: () => updateTwinConfig(endUserId, settings),
      followUp: (queryClient) =>
        updateOptimistically(queryClient, getGetConfigForTwinNumberQueryKey(endUserId), (known) => ({
          ...known,
          ...changes,
          ...(areCallsChanging(known) && { voiceConfig: known.voiceConfig }),
        })),
      describeSuccess: () => ({ description: getString('sim_update_twin_success'), nextScreen: 'pop' }),
      describeFailure: (failure) => ({
        title: failureOf(failure).httpMessage ?? getString('generic_error'),
      }),
    });

  const settings = config && { ...config, ...changes };
  const description = makeText('update_twin', getString('sim_update_twin_description'));
  const makeContent = (): OptionalItem[] => {
    if (isBusy) return [makeSpinner('loading', 'large')];
    if (!settings && error) return [makeReadErrorCard(error, refetch)];
    if (!subscription.data && subscription.error)
      return [makeReadErrorCard(subscription.error, subscription.refetch)];
    if (!settings || !subscription.data) return [makeSpinner('loading', 'large')];
    const choices = makeTwinSettings({
      config: settings,
      onChange: (change) => setChanges((current) => ({ ...current, ...change })),
      openCallSettings: subscription.data.isMemberOfBrevolaAgreement
        ? () => openLink(remoteText('URLzqdTwinVoice'))
        : undefined,
    });
    // Unlike `error`, `failureReason` is also set while the next try waits for a network.
    return [description, choices, !isFetching && failureReason && makeReadErrorCard(failureReason, refetch)];
  };

  return (
    <Screen
      layout="default"
      refreshHandlers={[refetch, subscription.refetch]}
      content={makeScreenContent([{ data: makeContent() }])}
      stickyFooter={
        // Only the subscription tells whether calls are set on another page.
        settings &&
        subscription.data &&
        makeButton('footer_save', {
          label: getString('generic_save'),
          // An earlier answer doesn't tell what has been set elsewhere since.
          disabled: isBusy || isFetching || !!failureReason,
          onPress: () => save(completeTwinConfig(settings)),
        })
      }
    />
  );
}
