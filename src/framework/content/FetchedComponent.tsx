import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { captureException } from '@/core/captureException';
import { View } from '@/design-system/elements/View';
import type { Component, Kind } from './kind';

type Load<Props> = NonNullable<Kind<Props>['load']>;

const fetched = new Map<unknown, Component<never>>();

/**
 * Draws a component once its code has come; until then its `style` keeps the place. `React.lazy` would hold it back
 * for 300 ms.
 */
export function FetchedComponent<Props extends object>({
  load,
  props,
  isWholeScreen = false,
}: {
  load: Load<Props>;
  props: Props;
  /** If set, a failed fetch shows the screen's error with a retry; otherwise the place stays empty. */
  isWholeScreen?: boolean;
}) {
  const [Content, setContent] = useState(() => fetched.get(load) as Component<Props> | undefined);
  const [error, setError] = useState<unknown>();
  useEffect(() => {
    let isShown = true;
    load().then(
      (component) => {
        fetched.set(load, component);
        if (isShown) setContent(() => component);
      },
      isWholeScreen ? setError : captureException,
    );
    return () => {
      isShown = false;
    };
  }, [load, isWholeScreen]);
  if (error) throw error;
  if (Content) return <Content {...props} />;
  const { style } = props as { style?: StyleProp<ViewStyle> };
  return style ? <View style={style} /> : null;
}
