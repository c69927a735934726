import type { ComponentType } from 'react';
import { View } from '@/design-system/elements/View';
import type { Example } from './types';

/** A component above its skeleton, both with the same props. */
export const pair = <Props extends object>(
  name: string,
  Shown: ComponentType<Props>,
  Skeleton: ComponentType<Props> | undefined,
  props: Props,
): Example => ({
  name,
  draw: () => (
    <View style={{ gap: 16 }}>
      <View>
        <Shown {...props} />
      </View>
      {Skeleton ? (
        <View>
          <Skeleton {...props} />
        </View>
      ) : null}
    </View>
  ),
});
