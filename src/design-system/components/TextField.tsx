import { useId } from 'react';
import { getString } from '@/core/texts/getString';
import { View } from '../elements/View';
import { type FieldSize, fieldHeader, fieldSizes } from './fieldSizes';
import { InputField, type InputFieldProps } from './InputField';
import { SkeletonLoading } from './SkeletonLoading';
import { LoadingSupportiveText, SupportiveText } from './SupportiveText';
import { LoadingText, Text } from './Text';

export interface TextFieldProps
  extends Pick<
    InputFieldProps,
    'onChangeText' | 'isSecure' | 'keyboardType' | 'returnKeyType' | 'autoComplete' | 'aria-label'
  > {
  size?: FieldSize;
  value?: string;
  label?: string;
  placeholder?: string;
  /** The line under the box; an error marks the box too. */
  hint?: { type: 'info' | 'success' | 'warning' | 'error'; message?: string };
  /** How many characters the value has to have. Without a hint, the line under the box tells how many there are. */
  length?: number;
  disabled?: boolean;
  readonly?: boolean;
  optional?: boolean;
  optionalLabel?: string;
}

const footer = { flexDirection: 'row', alignItems: 'center', marginTop: 6 } as const;

export function TextField(props: TextFieldProps) {
  const { size = 'M', value = '', label = '', placeholder = '', disabled = false, readonly, length } = props;
  const { onChangeText, isSecure = false, returnKeyType = 'default', autoComplete = 'off' } = props;
  const { keyboardType = 'decimal-pad', optional, optionalLabel } = props;
  const header = {
    size: fieldSizes[size].label,
    color: disabled ? 'text-interactive-primary_disabled' : 'text-neutral-secondary',
  } as const;
  const marker = optional && optionalLabel ? optionalLabel : '';
  const count = length && getString('generic_part_of_whole__format', { part: value.length, whole: length });
  const hint = props.hint ?? (count ? ({ type: 'info', message: count } as const) : undefined);
  const hintId = useId();
  return (
    <View style={{ width: '100%' }}>
      <View style={[fieldHeader, { columnGap: 8 }]}>
        <View style={{ flexShrink: 1 }}>
          <Text {...header}>{label}</Text>
        </View>
        <Text {...header}>{marker}</Text>
      </View>
      <InputField
        aria-label={props['aria-label'] ?? ([label, marker].filter(Boolean).join(', ') || placeholder)}
        size={size}
        text={value}
        placeholderText={placeholder}
        isError={hint?.type === 'error'}
        isDisabled={disabled || readonly}
        accessibilityHint={hint?.message}
        aria-describedby={hint?.message ? hintId : undefined}
        onChangeText={onChangeText}
        isSecure={isSecure}
        keyboardType={keyboardType}
        returnKeyType={returnKeyType}
        autoComplete={autoComplete}
      />
      {/* A hint is only announced if the line was live before it came. The count of characters stays silent. */}
      <View id={hintId} style={footer} aria-live={count && !props.hint ? 'off' : 'polite'}>
        {hint ? (
          <View style={{ flex: 1 }}>
            <SupportiveText
              disabled={disabled}
              statusIcon={hint.type}
              size={size}
              text={hint.message ?? ''}
            />
          </View>
        ) : null}
      </View>
    </View>
  );
}

export function LoadingTextField({ size = 'M', hint }: TextFieldProps) {
  const header = <LoadingText size={fieldSizes[size].label} widthSize="S" />;
  return (
    <View style={{ width: '100%' }}>
      <View style={fieldHeader}>
        {header}
        {header}
      </View>
      <View style={{ flexDirection: 'row' }}>
        <SkeletonLoading type="rectangle" size="MAX" height={48} />
      </View>
      <View style={footer}>{hint ? <LoadingSupportiveText size={size} /> : null}</View>
    </View>
  );
}
