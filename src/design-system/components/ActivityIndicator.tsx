import { ActivityIndicator as NativeActivityIndicator } from 'react-native';
import { getString } from '@/core/texts/getString';
import { useLoadingPart } from '../elements/loadingParts';
import { useKvadra } from '../theme/KvadraProvider';

export interface ActivityIndicatorProps {
  size?: 'small' | 'large';
  animating?: boolean;
}

export function ActivityIndicator({ size, animating }: ActivityIndicatorProps) {
  useLoadingPart(animating);
  const color = useKvadra().theme.colors['fg-neutral-primary'];
  return (
    <NativeActivityIndicator
      size={size}
      animating={animating}
      color={color}
      accessibilityLabel={getString('generic_loading')}
      aria-busy={animating ?? true}
    />
  );
}
