import { formatLocaleDate, getCurrentDate } from '@/core/dates';
import { pickDate } from '@/platform/pickDate';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { type FieldSize, fieldHeader, fieldSizes } from './fieldSizes';
import { LoadingStandaloneUIIcon } from './StandaloneUIIcon';
import { LoadingText, Text } from './Text';

export interface DatePickerProps {
  size?: FieldSize;
  type?: 'date' | 'time';
  /** Now, unless given. */
  date?: Date;
  label?: string;
  /** Gets the chosen moment, or nothing when the dialog was closed. */
  onChangeDate?: (date?: Date) => void;
  /** Limits of a date; a time has none. */
  minDate?: Date;
  maxDate?: Date;
}

const kinds = {
  date: {
    icon: 'CalendarIcon',
    format: (date: Date) => formatLocaleDate(date, 'nb', { format: { day: '2-digit', month: '2-digit' } }),
  },
  time: {
    icon: 'ClockIcon',
    format: (date: Date) => date.toLocaleTimeString('nb', { hour: '2-digit', minute: '2-digit' }),
  },
} as const;

function useFieldStyle(size: FieldSize) {
  const { colors, spacing, radii } = useKvadra().theme;
  return {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.S,
    width: '100%',
    paddingHorizontal: spacing.M,
    paddingVertical: fieldSizes[size].paddingVertical,
    borderWidth: 1,
    borderColor: colors['border-neutral-primary'],
    borderRadius: radii.S,
  } as const;
}

export function DatePicker(props: DatePickerProps) {
  const { size = 'M', type = 'date', date = getCurrentDate(), label, onChangeDate, minDate, maxDate } = props;
  const { colors } = useKvadra().theme;
  const { icon, format } = kinds[type];
  const value = format(date);
  const limits = type === 'date' ? { minDate, maxDate } : {};
  return (
    <View style={{ width: '100%' }}>
      {label ? (
        <View style={fieldHeader}>
          <Text size={fieldSizes[size].label} color="text-neutral-secondary">
            {label}
          </Text>
        </View>
      ) : null}
      <Pressable
        feedback="fade"
        aria-label={label ? `${label}, ${value}` : undefined}
        onPress={async () => onChangeDate?.(await pickDate({ mode: type, date, ...limits }))}
        style={useFieldStyle(size)}
      >
        <Text size={size} weight="Light">
          {value}
        </Text>
        <View aria-hidden>
          <UIIcon name={icon} size={fieldSizes[size].icon} fill={colors['fg-neutral-secondary']} />
        </View>
      </Pressable>
    </View>
  );
}

export function LoadingDatePicker({ size = 'M', label }: DatePickerProps) {
  return (
    <View style={{ width: '100%' }}>
      {label ? (
        <View style={fieldHeader}>
          <LoadingText size={fieldSizes[size].label} />
        </View>
      ) : null}
      <View style={useFieldStyle(size)}>
        <LoadingText size={size} weight="Light" />
        <LoadingStandaloneUIIcon size={fieldSizes[size].icon} />
      </View>
    </View>
  );
}
