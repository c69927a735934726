import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { captureException } from '@/access/captureException';
import { View } from '@/design-system/elements/View';
import type { Component, Kind } from './kind';

type Load<Props> = NonNullable<Kind<Props>['load']>;

const fetched = new Map<unknown, Component<never>>();

/**
 * Draws a component once its code has come; until then its `style` keeps the place. `React.lazy` would hold it back
 * for 300 ms.
 */
export function FetchedComponent<Props extends object>({ load, props }: { load: Load<Props>; props: Props }) {
  const [Content, setContent] = useState(() => fetched.get(load) as Component<Props> | undefined);
  useEffect(() => {
    let isShown = true;
    load().then((component) => {
      fetched.set(load, component);
      if (isShown) setContent(() => component);
    }, captureException);
    return () => {
      isShown = false;
    };
  }, [load]);
  if (Content) return <Content {...props} />;
  const { style } = props as { style?: StyleProp<ViewStyle> };
  return style ? <View style={style} /> : null;
}
