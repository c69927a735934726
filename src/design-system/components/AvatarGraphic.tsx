import type { ColorToken } from '../theme/tokens';
import { Circle, type CircleSize, LoadingCircle } from './Circle';
import { Text } from './Text';

export interface AvatarGraphicProps {
  initials: string;
  size?: CircleSize;
  variant?: keyof typeof variants;
}

const variants = {
  primary: { background: 'bg-accent-primary', text: 'text-neutral-primary' },
  secondary: { background: 'bg-accent-secondary_twin', text: 'text-neutral-primary_twin' },
} satisfies Record<string, Record<'background' | 'text', ColorToken>>;

export function AvatarGraphic({ initials, size, variant = 'primary' }: AvatarGraphicProps) {
  const { background, text } = variants[variant];
  return (
    <Circle size={size} backgroundColor={background}>
      {/* Initials that grew would leave their circle; the name beside them grows. */}
      <Text type="Title" size={size === 'XS' ? '2XS' : 'XS'} color={text} scale={1}>
        {initials}
      </Text>
    </Circle>
  );
}

export const LoadingAvatarGraphic = ({ size }: Pick<AvatarGraphicProps, 'size'>) => (
  <LoadingCircle size={size} />
);
