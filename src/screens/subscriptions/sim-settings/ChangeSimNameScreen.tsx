import { useState } from 'react';
import { useTrackSimNameChange } from '@/access/analytics/events';
import { order, useGetHandsets } from '@/api-client';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { findSimCard } from '../model/sim-cards/findSimCard';
import { updateSimCardOptimistically } from '../model/sim-cards/updateSimCardOptimistically';

const longestName = 20;

/** Gives a SIM card a name of the customer's own. */
export function ChangeSimNameScreen({
  params: { simMsisdn },
}: Pick<ScreenProps<'ChangeSimNameScreen'>, 'params'>) {
  const { data: handsets, error } = useGetHandsets();
  const sim = findSimCard(handsets, { msisdn: simMsisdn });
  const currentName = sim?.personalName || sim?.name;
  const [typedName, setTypedName] = useState<string>();
  const name = typedName ?? currentName?.slice(0, longestName);
  const track = useTrackSimNameChange('sim_change_name', sim?.type ?? 'MAIN', simMsisdn);
  const { isBusy, run } = useChange(`SIM card of ${simMsisdn}`, invalidatedBySubscriptionChange);

  const rename = (personalName: string) =>
    run({
      send: () => {
        track();
        return order({ type: 'CHANGE_PERSONAL_NAME_FOR_SIM', msisdnOfSimCard: simMsisdn, personalName });
      },
      followUp: (queryClient) =>
        updateSimCardOptimistically(queryClient, simMsisdn, () => ({ personalName })),
      describeSuccess: () => ({
        title: getString('sim_change_name_success_title'),
        description: getString('sim_change_name_success'),
      }),
    });

  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'changeSimNameCardScreen',
          data: [
            makeText('changeSimNameDescription', getString('sim_change_name_description')),
            {
              type: 'textField',
              key: 'inputNewSimName',
              props: {
                size: 'M',
                value: name,
                label: getString(
                  isBusy ? 'sim_change_name_input_label_progress' : 'sim_change_name_input_label',
                ),
                placeholder: currentName,
                keyboardType: 'name-phone-pad',
                autoComplete: 'off',
                disabled: isBusy,
                hint:
                  error && !handsets
                    ? { type: 'warning', message: getString('generic_error_could_not_load_data') }
                    : undefined,
                onChangeText: (text) => setTypedName(text.slice(0, longestName)),
              },
            },
          ],
        },
      ])}
      stickyFooter={makeButton('footer_change_sim_name', {
        label: getString('sim_change_name_title'),
        // An empty name is sent only where the customer has emptied the field.
        disabled: isBusy || name === undefined,
        // A name of blanks alone would leave the card without any.
        onPress: () => name !== undefined && rename(name.trim()),
      })}
    />
  );
}
