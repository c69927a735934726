import type { ViewStyle } from 'react-native';
import type { Elements, ViewProps } from './View';

/** How a box moves: off the main thread, and not at all when the user wants less motion. */
export interface Motion {
  /** Properties that glide to each new value, in so many milliseconds. */
  transition?: { of: ('transform' | 'opacity' | 'width' | 'height' | 'backgroundColor')[]; ms: number };
  /** A movement that starts by itself. */
  animation?: {
    from: ViewStyle;
    to: ViewStyle;
    ms: number;
    delay?: number;
    repeat?: boolean;
    easing?: 'ease-in-out' | 'ease-out';
  };
  /** Glides to its new place when things around it come, go or change their size. */
  glides?: boolean;
}

export type AnimatedViewProps = Omit<ViewProps, 'ref'> & Motion & { children?: Elements };
