import type { StyleProp, ViewStyle } from 'react-native';
import { captureException } from '@/core/captureException';
import { useFetchedCode } from '@/core/useFetchedCode';
import { View } from '@/design-system/elements/View';
import type { Kind } from './kind';

type Load<Props> = NonNullable<Kind<Props>['load']>;

/** Draws a component once its code has come; until then its `style` keeps the place. */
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
  const Content = useFetchedCode(load, isWholeScreen ? undefined : captureException);
  if (Content) return <Content {...props} />;
  const { style } = props as { style?: StyleProp<ViewStyle> };
  return style ? <View style={style} /> : null;
}
