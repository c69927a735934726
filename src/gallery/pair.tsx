import type { ComponentType } from 'react';
import { View } from '@/design-system/elements/View';
import type { Example } from './types';

/** A component above its loading twin, both with the same props. */
export const pair = <Props extends object>(
  name: string,
  Shown: ComponentType<Props>,
  Twin: ComponentType<Props> | undefined,
  props: Props,
): Example => ({
  name,
  draw: () => (
    <View style={{ gap: 16 }}>
      <View>
        <Shown {...props} />
      </View>
      {Twin ? (
        <View>
          <Twin {...props} />
        </View>
      ) : null}
    </View>
  ),
});
