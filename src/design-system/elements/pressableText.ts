import type { TextProps } from 'react-native';

/** What makes a piece of text a link that finger, keyboard and screen reader can use. */
export const pressableText = (onPress: () => void): Partial<TextProps> => {
  const byKeyboard = {
    tabIndex: 0,
    onKeyDown: ({ key, repeat }: { key: string; repeat?: boolean }) =>
      key === 'Enter' && !repeat && onPress(),
  };
  return { role: 'link', onPress, ...(byKeyboard as object) };
};
