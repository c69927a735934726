import { useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { fonts } from '../theme/fonts';
import { useKvadra } from '../theme/KvadraProvider';
import { useOwnFontScale } from '../theme/system';
import { type FieldSize, fieldSizes } from './fieldSizes';

export interface InputFieldProps
  extends Pick<
    TextInputProps,
    'keyboardType' | 'returnKeyType' | 'autoComplete' | 'aria-label' | 'accessibilityHint'
  > {
  /** In a browser, the id of what explains the field; a phone reads `accessibilityHint`. */
  'aria-describedby'?: string;
  size?: FieldSize;
  text: string;
  placeholderText?: string;
  onChangeText?: (text: string) => void;
  isSecure?: boolean;
  isError?: boolean;
  isDisabled?: boolean;
}

/** The box that text is typed into. It shows `text`, whatever was typed. */
export function InputField(props: InputFieldProps) {
  const { size = 'M', text, placeholderText, onChangeText, isSecure, isError, isDisabled, ...rest } = props;
  const { colors, radii, spacing } = useKvadra().theme;
  const fontScale = useOwnFontScale();
  const [isFocused, setFocused] = useState(false);
  const { fontSize, lineHeight, paddingVertical } = fieldSizes[size];
  const border = isError
    ? 'border-interactive-primary_critical'
    : isFocused && !isDisabled
      ? 'border-interactive-primary_active'
      : 'border-interactive-primary_disabled';
  const borderWidth = isFocused ? 2 : 1;
  const state = { 'aria-invalid': isError, 'aria-readonly': isDisabled };
  // Disabled while its text is sent, it would lose the focus, and a phone's keyboard would close. The text stays as it
  // is anyway.
  const isEditable = !isDisabled || isFocused;
  return (
    <TextInput
      {...rest}
      {...state}
      value={text}
      placeholder={placeholderText}
      placeholderTextColor={colors['text-neutral-secondary']}
      onChangeText={isDisabled ? undefined : onChangeText}
      secureTextEntry={isSecure}
      autoCapitalize="none"
      autoCorrect={false}
      clearButtonMode="always"
      submitBehavior="blurAndSubmit"
      editable={isEditable}
      focusable={isEditable}
      aria-disabled={!isEditable}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={{
        alignSelf: 'stretch',
        minHeight: lineHeight * fontScale + 2 * (paddingVertical + borderWidth),
        paddingVertical,
        paddingHorizontal: spacing.M,
        ...fonts.regular,
        fontSize: fontSize * fontScale,
        color: colors[isDisabled ? 'text-interactive-primary_disabled' : 'text-neutral-primary'],
        backgroundColor: isDisabled ? colors['bg-interactive-primary_disabled'] : undefined,
        borderRadius: radii.S,
        borderWidth,
        // The thicker border grows outwards, so that nothing moves.
        margin: 1 - borderWidth,
        borderColor: colors[isDisabled ? 'bg-interactive-primary_disabled' : border],
        // The border shows the focus.
        outlineStyle: 'solid',
        outlineWidth: 0,
      }}
    />
  );
}
