import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReduceMotion } from '../theme/system';
import { PlatformVideo } from './PlatformVideo';
import type { VideoSettings } from './videoSettings';

export interface VideoProps extends VideoSettings {
  /** When false it keeps its place, unseen, and starts anew when it is shown again. */
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A short silent film without controls, over and over. */
export function Video({ visible = true, style, ...settings }: VideoProps) {
  const still = useReduceMotion();
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  return (
    <PlatformVideo
      {...settings}
      isPlaying={visible && !still}
      onAspectRatio={setAspectRatio}
      style={[{ width: '100%', aspectRatio, opacity: visible ? 1 : 0 }, style]}
    />
  );
}
