import { useEffect } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';
import { type Elements, View } from './View';

export interface AlertProps extends Omit<ViewProps, 'children'> {
  /** The text that a phone announces. Browsers read the content by themselves. */
  says: (string | undefined)[];
  children: Elements;
}

/** Screen readers read it when it appears, wherever the focus is. */
export function Alert({ says, ...box }: AlertProps) {
  const text = says.filter(Boolean).join('. ');
  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);
  return <View role="alert" {...box} />;
}
