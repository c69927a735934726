import { useState } from 'react';
import { useTrackSimCardAction } from '@/access/analytics/events';
import { addBarrring, removeBarring } from '@/api-client';
import { getPrefixForMsisdn } from '@/core/format/phoneNumbers';
import { getString } from '@/core/texts/getString';
import { makeButton } from '@/framework/content/commonItems';
import type { ContentItem } from '@/framework/content/types';
import { useChange } from '@/screens/shared/changing/useChange';
import { takeDigits } from '@/screens/shared/takeDigits';
import { invalidatedBySubscriptionChange } from '../model/invalidatedBySubscriptionChange';
import { updateSimCardOptimistically } from '../model/sim-cards/updateSimCardOptimistically';

const kinds = {
  block: {
    request: addBarrring,
    result: { barred: true, status: 'ADDING' },
    page: 'sim_block',
    action: 'SIM card blocked',
    progress: 'sim_block_progress_title',
    button: 'sim_block_title',
    successTitle: 'sim_block_success_title',
    successDescription: 'sim_block_success_description',
  },
  unblock: {
    request: removeBarring,
    result: { barred: false, status: 'REMOVING' },
    page: 'sim_unblock',
    action: 'SIM card unblocked',
    progress: 'sim_unblock_progress_title',
    button: 'sim_unblock_title',
    successTitle: 'sim_unblock_success_title',
    successDescription: 'sim_unblock_success_description',
  },
} as const;

const codeLength = 4;

/** The code that blocks a SIM card and opens it again, and the button that sends it. */
export function useBarringForm(kind: keyof typeof kinds, msisdn: string, codeInit = '') {
  const { request, result, page, action, ...texts } = kinds[kind];
  const [code, setCode] = useState(codeInit);
  const track = useTrackSimCardAction(msisdn);
  const { isBusy, run } = useChange(`SIM card of ${msisdn}`, invalidatedBySubscriptionChange);

  const submit = () =>
    run({
      send: () => {
        track(page, action);
        return request(getPrefixForMsisdn(msisdn), { headers: { 'X-Veltrum-Barring-Pin': code } });
      },
      followUp: (queryClient) =>
        updateSimCardOptimistically(queryClient, msisdn, ({ barringStatus }) =>
          barringStatus?.barred === result.barred ? {} : { barringStatus: result },
        ),
      describeSuccess: () => ({
        title: getString(texts.successTitle),
        description: getString(texts.successDescription),
      }),
    });

  const field: ContentItem = {
    type: 'textField',
    key: 'inputPINCode',
    props: {
      size: 'M',
      value: code,
      length: codeLength,
      label: getString(isBusy ? texts.progress : 'sim_block_input_label'),
      placeholder: getString('sim_block_resolve_pin'),
      autoComplete: 'off',
      disabled: isBusy,
      onChangeText: (text) => setCode(takeDigits(text, codeLength)),
    },
  };
  const button = makeButton(`${kind}SimButton`, {
    label: getString(texts.button),
    disabled: isBusy || code.length !== codeLength,
    onPress: submit,
  });
  return { field, button };
}
