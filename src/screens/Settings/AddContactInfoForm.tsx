import type { TextFieldProps } from '@/design-system/components/TextField';
import { makeScreenContent } from '@/framework/content/makeScreenContent';
import { makeScreenStack } from '@/framework/content/makeScreenStack';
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
        makeScreenStack(
          [{ blocks: [{ type: 'feedback', key: 'inputErrors', props: { ...apiError, state: 'critical' } }] }],
          'apiErrors',
          { state: 'critical' },
        ),
      ]
    : [];
  return (
    <Screen
      layout="default"
      content={makeScreenContent([
        {
          type: 'blank',
          data: [{ type: 'descriptionText', key: 'add_info_description', props: { description } }],
        },
        {
          type: 'blank',
          data: [
            { type: 'textField', key: 'input_field', props: { ...field, size: 'L', disabled: isLoading } },
          ],
        },
        { type: 'blank', data: errors },
      ])}
      stickyFooter={{
        type: 'button',
        key: 'saveContactInfoButton',
        props: { type: 'primary', label: saveLabel, disabled: saveDisabled, onPress: onSave },
      }}
    />
  );
}
