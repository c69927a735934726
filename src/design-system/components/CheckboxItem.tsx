import { View } from '../elements/View';
import { Checkbox, type CheckboxProps, checkedState } from './Checkbox';
import { FormRow, type FormRowTexts, LoadingFormRow } from './FormRow';
import { HTMLText } from './HTMLText';
import { SkeletonLoading } from './SkeletonLoading';

export interface CheckboxItemProps extends CheckboxProps, FormRowTexts {
  /** Markup in place of the texts. */
  html?: string;
  onHTMLLinkPress?: (url: string) => unknown;
}

export function CheckboxItem(props: CheckboxItemProps) {
  const { description, info, html, onHTMLLinkPress, onPress, ...box } = props;
  return (
    <FormRow
      role="checkbox"
      aria-checked={checkedState(box)}
      disabled={box.disabled}
      onPress={onPress && (() => onPress())}
      description={description}
      info={info}
      text={
        html ? (
          <View style={{ flex: 1, justifyContent: 'center' }}>
            <HTMLText html={html} linkOpener={onHTMLLinkPress} />
          </View>
        ) : undefined
      }
      control={<Checkbox {...box} />}
    />
  );
}

export const LoadingCheckboxItem = ({ info }: CheckboxItemProps) => (
  <LoadingFormRow info={info} control={<SkeletonLoading type="rectangle" width={24} height={24} />} />
);
