import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';
import { swallowClick } from './swallowClick';
import { systemText } from './systemText';

/** How far the content is pulled, at half the finger's speed, until it refreshes. */
const pullToRefresh = 64;
const startsPull = 6;

type PointerLike = { clientX: number; clientY: number };
const pointOf = (event: TouchEvent | MouseEvent): PointerLike | undefined =>
  'touches' in event ? event.touches[0] : event;

/** Stands in for React Native's, which does nothing in a browser; the scroll view comes as its child. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  children,
}: PropsWithChildren<RefreshControlProps>) {
  const area = useRef<HTMLDivElement>(null);
  const [pull, setPull] = useState(0);
  const refresh = useEffectEvent(() => {
    if (enabled && !refreshing) onRefresh?.();
  });

  useEffect(() => {
    const node = area.current;
    if (!node) return;
    let start: PointerLike | undefined;
    let distance = 0;

    const onStart = (event: TouchEvent | MouseEvent) => {
      const scroller = node.lastElementChild;
      start = scroller && scroller.scrollTop <= 0 ? pointOf(event) : undefined;
      distance = 0;
    };
    const onMove = (event: TouchEvent | MouseEvent) => {
      const point = pointOf(event);
      if (!start || !point) return;
      const down = point.clientY - start.clientY;
      const isPull = distance > 0 || (down > startsPull && down > Math.abs(point.clientX - start.clientX));
      if (!isPull) {
        if (down < -startsPull) start = undefined;
        return;
      }
      event.preventDefault();
      distance = Math.max(1, Math.min(down / 2, pullToRefresh * 1.5));
      setPull(distance);
    };
    const onEnd = (event: Event) => {
      if (!start) return;
      start = undefined;
      setPull(0);
      if (distance && event.type === 'mouseup') swallowClick();
      if (distance >= pullToRefresh) refresh();
    };

    const moves = { passive: false };
    node.addEventListener('touchstart', onStart, { passive: true });
    node.addEventListener('touchmove', onMove, moves);
    node.addEventListener('touchend', onEnd);
    node.addEventListener('touchcancel', onEnd);
    node.addEventListener('mousedown', onStart);
    window.addEventListener('mousemove', onMove);
    window.addEventListener('mouseup', onEnd);
    return () => {
      node.removeEventListener('touchstart', onStart);
      node.removeEventListener('touchmove', onMove);
      node.removeEventListener('touchend', onEnd);
      node.removeEventListener('touchcancel', onEnd);
      node.removeEventListener('mousedown', onStart);
      window.removeEventListener('mousemove', onMove);
      window.removeEventListener('mouseup', onEnd);
    };
  }, []);

  const height = refreshing ? pullToRefresh : pull;
  return (
    <div ref={area} style={styles.area}>
      {enabled && onRefresh && <RefreshButton onPress={onRefresh} disabled={refreshing} />}
      <div style={{ ...styles.indicator, height, transition: pull ? undefined : 'height 0.2s' }}>
        {height > 0 && (
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={tintColor} />
        )}
      </div>
      {children}
    </div>
  );
}

/** The keyboard's way to refresh: seen only while it has the focus. */
function RefreshButton({ onPress, disabled }: { onPress: () => void; disabled: boolean }) {
  const [focused, setFocused] = useState(false);
  return (
    <button
      type="button"
      disabled={disabled}
      onClick={onPress}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={{ ...styles.button, ...(focused ? undefined : styles.unseen) }}
    >
      {systemText('refresh')}
    </button>
  );
}

const styles = {
  area: {
    position: 'relative',
    display: 'flex',
    flexDirection: 'column',
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 0,
    overflow: 'hidden',
  },
  indicator: {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 0,
    overflow: 'hidden',
  },
  button: {
    position: 'absolute',
    zIndex: 1,
    top: 8,
    alignSelf: 'center',
    padding: '8px 16px',
    font: '16px system-ui',
  },
  unseen: { clipPath: 'inset(50%)', pointerEvents: 'none' },
} as const;
