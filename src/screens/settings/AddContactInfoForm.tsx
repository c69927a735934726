import type { TextFieldProps } from '@/design-system/components/TextField';
import { makeButton, makeCard, makeText } from '@/framework/content/commonItems';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { Screen } from '@/framework/content/Screen';
import type { ContentItem } from '@/framework/content/types';

interface AddContactInfoFormProps
  extends Pick<
    TextFieldProps,
    'label' | 'value' | 'autoComplete' | 'keyboardType' | 'hint' | 'onChangeText'
  > {
  description: string;
  isLoading: boolean;
  apiError?: { title: string; description: string };
  saveDisabled: boolean;
  saveLabel: string;
  onSave: () => void;
}

export function AddContactInfoForm(props: AddContactInfoFormProps) {
  const { description, isLoading, apiError, saveDisabled, saveLabel, onSave, ...field } = props;
  const errors: ContentItem[] = apiError
    ? [
        makeCard({ key: 'apiErrors', state: 'critical' }, [
          { type: 'feedback', key: 'inputErrors', props: { ...apiError, state: 'critical' } },
        ]),
      ]
    : [];
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        { data: [makeText('add_info_description', description)] },
        {
          data: [
            { type: 'textField', key: 'input_field', props: { ...field, size: 'L', disabled: isLoading } },
          ],
        },
        { data: errors },
      ])}
      stickyFooter={makeButton('saveContactInfoButton', {
        label: saveLabel,
        disabled: saveDisabled,
        onPress: onSave,
      })}
    />
  );
}
