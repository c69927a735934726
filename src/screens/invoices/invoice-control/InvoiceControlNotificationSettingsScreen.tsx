import { useState } from 'react';
import {
  getGetUserPreferencesQueryKey,
  updateUserPreferences,
  useGetLoggedInCustomer,
  useGetUserPreferences,
} from '@/api-client';
import type { UserPreferencesRequest } from '@/api-client/services/invoice-control/types';
import { updateOptimistically } from '@/core/cache/updateOptimistically';
import { getString } from '@/core/texts/getString';
import { useDebouncedToggle } from '@/core/useDebouncedToggle';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem, OptionalItem } from '@/framework/content/types';
import { makeChoiceCard } from '@/screens/shared/cards/makeChoiceCard';
import type { Refusal } from '@/screens/shared/changing/sendNow';
import { useSend } from '@/screens/shared/changing/useSend';
import { makeMissingContent } from '@/screens/shared/reading/makeMissingContent';
import { makeReadErrorCard } from '@/screens/shared/reading/makeReadErrorCard';
import { makeIntroduction } from './makeIntroduction';

type Notice = UserPreferencesRequest['notifyOnDeduction'];
type Frequency = Exclude<Notice, 'NEVER'>;

/** Whether, and how often, an employee is told by SMS what may be taken from the salary. */
export function InvoiceControlNotificationSettingsScreen() {
  const customer = useGetLoggedInCustomer();
  const belmoId = customer.data?.customerIds.belmoId;
  const preferences = useGetUserPreferences(belmoId);
  const stored = preferences.data?.notifyOnDeduction;
  const { isBusy, run } = useSend('invoice control notices', ['invoice-control']);
  const [refusal, setRefusal] = useState<Refusal>();
  /** Shown in place of the stored one while it is sent. */
  const [chosen, setChosen] = useState<Frequency>();
  // While messages are off, the last frequency stays: it is taken up again when they are turned on.
  const [lastStored, setLastStored] = useState<Frequency>();
  const storedFrequency = stored === 'NEVER' ? undefined : stored;
  if (storedFrequency && storedFrequency !== lastStored) setLastStored(storedFrequency);
  const frequency = (isBusy && chosen) || (lastStored ?? 'ON_DEDUCTION');

  const save = (notifyOnDeduction: Notice) => {
    if (belmoId === undefined) return;
    setRefusal(undefined);
    setChosen(notifyOnDeduction === 'NEVER' ? undefined : notifyOnDeduction);
    run({
      send: () => updateUserPreferences(belmoId, { notifyOnDeduction }),
      followUp: (queryClient) =>
        updateOptimistically(queryClient, getGetUserPreferencesQueryKey(belmoId), (known) => ({
          ...known,
          notifyOnDeduction,
        })),
      onFailure: setRefusal,
    });
  };
  const { value: isOn, toggle } = useDebouncedToggle({
    initialValue: storedFrequency !== undefined,
    isSending: isBusy,
    onToggle: (next) => save(next ? frequency : 'NEVER'),
  });

  const makeControls = (): ContentItem => {
    const makeFrequency = (key: string, value: Frequency, description: string) => ({
      key,
      description,
      selected: frequency === value,
      disabled: isBusy || stored === 'NEVER',
      onPress: () => save(value),
    });
    const notices = makeChoiceCard('notices', 'switchItem', [
      {
        key: 'notification_toggle',
        description: getString('InvoiceControlNotificationSettings:toggle_description'),
        info: getString('InvoiceControlNotificationSettings:toggle_info'),
        selected: isOn,
        disabled: isBusy,
        onPress: toggle,
      },
    ]);
    const frequencies = makeChoiceCard('frequencies', 'radioButtonItem', [
      makeFrequency(
        'radio_button_always',
        'ALWAYS',
        getString('InvoiceControlNotificationSettings:radio_item_1'),
      ),
      makeFrequency(
        'radio_button_on_deduction',
        'ON_DEDUCTION',
        getString('InvoiceControlNotificationSettings:radio_item_2'),
      ),
    ]);
    return makeScreenStack([...notices.props.slots, ...frequencies.props.slots], 'notification_stack');
  };

  const makeRows = (): OptionalItem[] => {
    if (preferences.data)
      return [makeControls(), refusal && makeReadErrorCard(refusal.error, undefined, refusal)];
    // A customer without an id has nothing to read.
    return makeMissingContent(belmoId === undefined ? customer : preferences, { spinnerSize: 'large' });
  };
  return (
    <Screen
      layout="default"
      refreshHandlers={belmoId === undefined ? [customer.refetch] : [preferences.refetch]}
      content={makeScreenContent([
        makeIntroduction('InvoiceControlNotificationSettings:body'),
        { key: 'controls', data: makeRows() },
      ])}
    />
  );
}
