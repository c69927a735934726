import { ActivityIndicator as NativeActivityIndicator } from 'react-native';
import { useKvadra } from '../theme/KvadraProvider';

export interface ActivityIndicatorProps {
  size?: 'small' | 'large';
  animating?: boolean;
}

export function ActivityIndicator({ size, animating }: ActivityIndicatorProps) {
  const color = useKvadra().theme.colors['fg-neutral-primary'];
  return <NativeActivityIndicator size={size} animating={animating} color={color} />;
}
