import type { KeyboardEvent } from 'react';
import type { TextProps } from 'react-native';

/** What makes a piece of text a link that finger, keyboard and screen reader can use. */
export const pressableText = (onPress: () => void): Partial<TextProps> => {
  const byKeyboard = {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter') return;
      // The browser would also click what has the focus by then, such as the button of a dialog.
      event.preventDefault();
      if (!event.repeat) onPress();
    },
  };
  return { role: 'link', onPress, ...(byKeyboard as object) };
};
