import { FormRow, LoadingFormRow } from './FormRow';
import { SkeletonLoading } from './SkeletonLoading';
import { Switch } from './Switch';

export interface SwitchItemProps {
  description: string;
  info?: string | string[];
  selected: boolean;
  /** Asks the owner to flip the setting. */
  onPress: () => void;
  disabled?: boolean;
}

export function SwitchItem({ description, info, selected, onPress, disabled = false }: SwitchItemProps) {
  return (
    <FormRow
      role="switch"
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onPress()}
      description={description}
      info={info}
      control={<Switch value={selected} disabled={disabled} onValueChange={() => onPress()} inRow />}
    />
  );
}

export const LoadingSwitchItem = ({ info }: SwitchItemProps) => (
  <LoadingFormRow info={info} control={<SkeletonLoading type="button" width={51} />} />
);
