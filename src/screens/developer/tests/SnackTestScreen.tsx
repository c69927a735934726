import { useState } from 'react';
import { useSnackService } from '@/core/locator/ServiceLocatorContext';
import { makeButton } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';
import { showDialog } from '@/platform/dialog';

/** Shows the app's short messages with chosen texts. */
export function SnackTestScreen() {
  const snackService = useSnackService();
  const [message, setMessage] = useState('');
  const [actionTitle, setActionTitle] = useState('');
  const action = actionTitle ? { title: actionTitle, onPress: () => showDialog('tapped') } : undefined;

  const makeField = (
    placeholder: string,
    value: string,
    onChangeText: (text: string) => void,
  ): ContentItem => ({
    type: 'textField',
    key: placeholder,
    props: { placeholder, value, size: 'M', keyboardType: 'default', onChangeText },
  });
  const button = (label: string, onPress: () => void): ContentItem => makeButton(label, { label, onPress });
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          title: 'Input',
          data: [
            makeField('Message', message, setMessage),
            makeField('Button title', actionTitle, setActionTitle),
          ],
        },
        {
          data: [
            button('show sticky snackbar', () => snackService.showStickySnack(message, action, true)),
            button('show snackbar', () => snackService.showSnack(message, action)),
          ],
        },
      ])}
    />
  );
}
