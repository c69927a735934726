import { useId } from 'react';
import { AnimatedView } from '../elements/AnimatedView';
import { Defs, Pattern, Rect, Svg } from '../elements/svg';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import type { ColorToken } from '../theme/tokens';
import { shareOf } from './shareOf';

export interface ProgressBarProps {
  variant?: keyof typeof looks;
  /** A number up to 1 is a fraction; a larger number or a text is a percentage. */
  progress?: number | string;
  maxWidth?: number;
}

interface Look {
  height: number;
  borderRadius: number;
  track: ColorToken;
}
const looks = {
  default: { height: 12, borderRadius: 6, track: 'bg-data-primary' },
  barChart: { height: 16, borderRadius: 4, track: 'bg-data-primary' },
  unlimited: { height: 12, borderRadius: 6, track: 'bg-data-secondary' },
} satisfies Record<string, Look>;

export function ProgressBar({ variant = 'default', progress, maxWidth }: ProgressBarProps) {
  const { colors } = useKvadra().theme;
  const { height, borderRadius, track } = looks[variant] ?? looks.default;
  return (
    <View
      style={{
        width: '100%',
        maxWidth,
        height,
        borderRadius,
        overflow: 'hidden',
        backgroundColor: colors[track],
      }}
    >
      {variant === 'unlimited' ? (
        <Stripes />
      ) : (
        <AnimatedView
          transition={{ of: ['width'], ms: 800 }}
          style={{
            width: `${shareOf(progress) * 100}%`,
            height,
            borderRadius,
            backgroundColor: colors['fg-interactive-primary'],
          }}
        />
      )}
    </View>
  );
}

function Stripes() {
  const { colors } = useKvadra().theme;
  const id = `stripes${useId().replace(/\W/g, '')}`;
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <Pattern id={id} width={24} height={12} patternUnits="userSpaceOnUse" patternTransform="rotate(35)">
          <Rect width={12} height={48} transform="translate(7,-15)" fill={colors['fg-data-primary_twin']} />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
