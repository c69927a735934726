import { useNameInCard } from './CardTitle';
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
  const name = useNameInCard(description);
  return (
    <FormRow
      role="switch"
      // A screen reader has to say which setting is on.
      aria-label={[name, info].flat().filter(Boolean).join('. ')}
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
