import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable } from '../elements/Pressable';
import { View } from '../elements/View';
import { UIIcon } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import { useReduceMotion } from '../theme/system';
import { PlatformVideo } from './PlatformVideo';
import type { VideoSettings } from './videoSettings';

export interface VideoProps extends VideoSettings {
  /** When false it keeps its place, unseen, and starts anew when it is shown again. */
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A short silent film, over and over until somebody stops it. */
export function Video({ visible = true, style, ...settings }: VideoProps) {
  const { colors, radii, spacing } = useKvadra().theme;
  const reduceMotion = useReduceMotion();
  const [choice, setChoice] = useState<boolean>();
  const isPlaying = choice ?? !reduceMotion;
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  return (
    <View>
      <PlatformVideo
        {...settings}
        isPlaying={visible && isPlaying}
        onAspectRatio={setAspectRatio}
        style={[{ width: '100%', aspectRatio, opacity: visible ? 1 : 0 }, style]}
      />
      {visible && (
        <Pressable
          feedback="fade"
          role="switch"
          // The same word in both languages.
          aria-label="Video"
          aria-checked={isPlaying}
          onPress={() => setChoice(!isPlaying)}
          style={{
            position: 'absolute',
            right: spacing.S,
            bottom: spacing.S,
            padding: spacing.XS,
            borderRadius: radii.Max,
            backgroundColor: colors['bg-neutral-primary'],
          }}
        >
          <UIIcon name={isPlaying ? 'PauseIcon' : 'PlayIcon'} size="M" />
        </Pressable>
      )}
    </View>
  );
}
