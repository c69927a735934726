import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';
import { CanAnnounce } from './CanAnnounce';
import { type Elements, View } from './View';

export interface AlertProps extends Omit<ViewProps, 'children'> {
  /** The texts in it, in the order in which they are read. */
  says: (string | undefined)[];
  children: Elements;
}

/** Screen readers read it when it appears, wherever the focus is; on a covered page once the user is back. */
export function Alert({ says, ...box }: AlertProps) {
  const text = says.filter(Boolean).join('. ');
  const canAnnounce = useContext(CanAnnounce);
  const announced = useRef<string>(undefined);
  useEffect(() => {
    if (!canAnnounce || announced.current === text) return;
    announced.current = text;
    AccessibilityInfo.announceForAccessibility(text);
  }, [text, canAnnounce]);
  return <View role="alert" {...box} />;
}
