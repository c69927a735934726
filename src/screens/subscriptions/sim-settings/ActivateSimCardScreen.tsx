import { useState } from 'react';
import { useTrackSimCardAction } from '@/access/analytics/events';
import { activateSimCard } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { takeDigits } from '@/screens/shared/takeDigits';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';

const simNumberLength = 20;

/** Activates a SIM card that came by mail, by the serial number in the letter. */
export function ActivateSimCardScreen({
  params: { msisdn, simMsisdn, codeInit = '' },
}: Pick<ScreenProps<'ActivateSimCardScreen'>, 'params'>) {
  const msisdnForSimCard = simMsisdn || msisdn;
  const [simNumber, setSimNumber] = useState(codeInit);
  const track = useTrackSimCardAction(msisdn);
  const { isBusy, run } = useChange(`SIM card of ${msisdnForSimCard}`, invalidatedBySubscriptionChange);

  const activate = () =>
    run({
      send: () => activateSimCard(getPrefixForMsisdn(msisdn), { iccId: simNumber, msisdnForSimCard }),
      describeSuccess: () => {
        track('sim_activate', 'SIM card activated');
        return {
          title: getString('sim_activate_success_title'),
          description: getString('sim_activate_success_description'),
        };
      },
    });

  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          key: 'activateSimCardScreen',
          data: [
            makeText('activateSimDescription', getString('sim_activate_instructions')),
            {
              type: 'textField',
              key: 'inputPINCode',
              props: {
                size: 'M',
                value: simNumber,
                length: simNumberLength,
                label: getString(isBusy ? 'sim_activate_progress' : 'sim_activate_input_field_label'),
                placeholder: getString('sim_blocked_resolve_enter_code'),
                autoComplete: 'off',
                disabled: isBusy,
                onChangeText: (text) => setSimNumber(takeDigits(text, simNumberLength)),
              },
            },
            makeButton('activateSimButton', {
              label: getString('sim_activate_title'),
              disabled: isBusy || simNumber.length !== simNumberLength,
              onPress: activate,
            }),
          ],
        },
      ])}
    />
  );
}
