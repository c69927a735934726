import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { InputField } from '@/design-system/components/InputField';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';

type SearchBarOptions = NonNullable<NativeStackNavigationOptions['headerSearchBarOptions']>;
type ChangeEvent = Parameters<NonNullable<SearchBarOptions['onChangeText']>>[0];

/** What a phone's header draws for `headerSearchBarOptions`. */
export function HeaderSearchBar({
  placeholder,
  onChangeText,
  style,
}: SearchBarOptions & { style: ViewStyle }) {
  const { spacing } = useKvadra().theme;
  const [text, setText] = useState('');
  const change = (typed: string) => {
    setText(typed);
    onChangeText?.({ nativeEvent: { text: typed } } as ChangeEvent);
  };
  return (
    <View
      accessibilityRole="search"
      style={[style, { paddingHorizontal: spacing.M, paddingBottom: spacing.S }]}
    >
      <InputField
        aria-label={placeholder}
        placeholderText={placeholder}
        returnKeyType="search"
        text={text}
        onChangeText={change}
      />
    </View>
  );
}
