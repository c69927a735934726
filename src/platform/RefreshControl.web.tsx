import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';
import { followPull } from './followPull';
import { systemText } from './simulated-phone/systemText';

/** How far the content is pulled until it refreshes. */
const pullToRefresh = 64;
/** The content follows at half the finger's speed. */
const heightOf = (distance: number) => Math.min(distance / 2, pullToRefresh * 1.5);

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
    if (!area.current) return;
    return followPull(area.current, {
      onPull: (distance) => setPull(heightOf(distance)),
      onRelease: (distance) => {
        setPull(0);
        if (heightOf(distance) >= pullToRefresh) refresh();
      },
    });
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
