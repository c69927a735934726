import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { AccessibilityInfo, type ViewProps } from 'react-native';
import { IsLeaving } from './Presence';
import { type Elements, View } from './View';

export interface AlertProps extends Omit<ViewProps, 'children'> {
  /** The text that a phone announces. Browsers read the content by themselves. */
  says: (string | undefined)[];
  children: Elements;
}

/** Screen readers read it when it appears, wherever the focus is. */
export function Alert({ says, ...box }: AlertProps) {
  const text = says.filter(Boolean).join('. ');
  const navigation = useContext(NavigationContext);
  const isLeaving = useContext(IsLeaving);
  useEffect(() => {
    if (isLeaving) return;
    const announce = () => AccessibilityInfo.announceForAccessibility(text);
    if (!navigation || navigation.isFocused()) return announce();
    // Read now, it would seem to be about the page that covers this one.
    const stop = navigation.addListener('focus', () => {
      stop();
      announce();
    });
    return stop;
  }, [text, navigation, isLeaving]);
  return <View role="alert" {...box} />;
}
