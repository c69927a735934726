import { useEffect } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';
import { type Elements, View } from './View';

export interface AlertProps extends Omit<ViewProps, 'children'> {
  /** What it says, for phones, which don't read what appears. */
  says: (string | undefined)[];
  children: Elements;
}

/** Read aloud when it appears, wherever the focus is. */
export function Alert({ says, ...box }: AlertProps) {
  const text = says.filter(Boolean).join('. ');
  useEffect(() => AccessibilityInfo.announceForAccessibility(text), [text]);
  return <View role="alert" {...box} />;
}
