import { type ReactElement, useState } from 'react';
import { Text } from '@/design-system/components/Text';
import { Pressable } from '@/design-system/elements/Pressable';
import type { PressableProps } from '@/design-system/elements/press';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { shadowStyle } from '@/design-system/theme/shadows';
import type { Example } from '../types';

function Card({ inside, ...props }: PressableProps & { inside?: ReactElement }) {
  const { colors, radii, shadow, spacing } = useKvadra().theme;
  const [presses, setPresses] = useState(0);
  return (
    <Pressable
      onPress={() => setPresses(presses + 1)}
      {...props}
      style={({ pressed }) => [
        { backgroundColor: colors['bg-neutral-secondary'], borderRadius: radii.M, padding: spacing.M },
        { gap: spacing.S },
        shadowStyle(shadow[pressed ? 'pressed' : 'notPressed'].M),
      ]}
    >
      <Text size="S">{`Trykket ${presses} ganger`}</Text>
      {inside}
    </Pressable>
  );
}

export const examples: Example[] = [
  { name: 'scale', draw: () => <Card /> },
  { name: 'fade', draw: () => <Card feedback="fade" /> },
  { name: 'one in another', draw: () => <Card inside={<Card feedback="fade" />} /> },
  { name: 'disabled, with one that works', draw: () => <Card disabled inside={<Card />} /> },
];
