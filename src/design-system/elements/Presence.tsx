import { useEffect, useState } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { AnimatedView } from './AnimatedView';
import { CanAnnounce } from './CanAnnounce';
import type { Elements } from './View';

interface PresenceProps {
  /** The side from which the content comes, and to which it goes. */
  from?: 'above' | 'below' | 'inPlace';
  style?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  children?: Elements;
}

const ms = 200;
const shown = { opacity: 1, transform: [{ translateY: 0 }] };
const hidden = {
  inPlace: { opacity: 0, transform: [{ translateY: 0 }] },
  above: { opacity: 0, transform: [{ translateY: -24 }] },
  below: { opacity: 0, transform: [{ translateY: 24 }] },
};

/** Fades its content in when there is some, and out when there is none any more. */
export function Presence({ from = 'inPlace', style, onLayout, children }: PresenceProps) {
  const [last, setLast] = useState<Elements>(null);
  if (children && children !== last) setLast(children);

  const isLeaving = Boolean(!children && last);
  useEffect(() => {
    if (!isLeaving) return;
    const gone = setTimeout(() => setLast(null), ms);
    return () => clearTimeout(gone);
  }, [isLeaving]);

  if (!children && !last) return null;
  return isLeaving ? (
    <AnimatedView
      key="leaving"
      aria-hidden
      // In a browser `pointerEvents` doesn't keep presses from the buttons within.
      {...({ inert: true } as object)}
      style={[style, { opacity: 0, pointerEvents: 'none' }]}
      animation={{ from: shown, to: hidden[from], ms }}
    >
      <CanAnnounce value={false}>{last}</CanAnnounce>
    </AnimatedView>
  ) : (
    <AnimatedView
      key="shown"
      glides
      style={style}
      onLayout={onLayout}
      animation={{ from: hidden[from], to: shown, ms }}
    >
      {children}
    </AnimatedView>
  );
}
