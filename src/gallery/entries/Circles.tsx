import { AvatarGraphic, LoadingAvatarGraphic } from '@/design-system/components/AvatarGraphic';
import { CircleIconFeedback } from '@/design-system/components/CircleIconFeedback';
import { CircleIconGraphic } from '@/design-system/components/CircleIconGraphic';
import { CircleIconUI, LoadingCircleIconGraphic } from '@/design-system/components/CircleIconUI';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

export const examples: Example[] = (['XS', 'S'] as const).flatMap((size) => [
  {
    name: `Initials, ${size}`,
    draw: () => (
      <View style={row}>
        <AvatarGraphic initials="ÅØ" size={size} />
        <AvatarGraphic initials="KM" size={size} variant="secondary" />
        <LoadingAvatarGraphic size={size} />
      </View>
    ),
  },
  {
    name: `Icons, ${size}`,
    draw: () => (
      <View style={row}>
        <CircleIconGraphic icon="SimIcon" size={size} variant="primary" />
        <CircleIconGraphic icon="SimIcon" size={size} variant="secondary" />
        <CircleIconUI icon="SimIcon" size={size} backgroundColor="bg-neutral-secondary" />
        <LoadingCircleIconGraphic size={size} />
      </View>
    ),
  },
  {
    name: `Feedback, ${size}`,
    draw: () => (
      <View style={row}>
        {(['success', 'info', 'warning', 'critical', 'error'] as const).map((status) => (
          <CircleIconFeedback key={status} status={status} size={size} />
        ))}
      </View>
    ),
  },
]);
