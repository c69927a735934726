import { FormRow, LoadingFormRow } from './FormRow';
import { RadioMark } from './RadioButton';
import { SkeletonLoading } from './SkeletonLoading';

export interface RadioButtonItemProps {
  description: string;
  info?: string | string[];
  selected: boolean;
  onPress: () => void;
  disabled?: boolean;
  error?: boolean;
}

export function RadioButtonItem({ description, info, onPress, ...circle }: RadioButtonItemProps) {
  return (
    <FormRow
      role="radio"
      aria-checked={circle.selected}
      disabled={circle.disabled}
      onPress={() => onPress()}
      description={description}
      info={info}
      control={(isHeld) => <RadioMark {...circle} isHeld={isHeld} />}
    />
  );
}

export const LoadingRadioButtonItem = ({ info }: RadioButtonItemProps) => (
  <LoadingFormRow info={info} control={<SkeletonLoading type="circle" width={24} height={24} />} />
);
