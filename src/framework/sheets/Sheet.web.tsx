import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { View, type ViewElement } from '@/design-system/elements/View';
import { useReduceMotion } from '@/design-system/theme/system';
import { followPull } from '@/platform/followPull';
import { SheetHandle } from './SheetHandle';
import { pullToClose, type SheetProps, slideTime, useSheetLook } from './sheetLook';
import { slideCopyAway, slideSheet } from './slideSheet.web';

/** A sheet that rises from the bottom, over tabs and header, and can be pulled down again. */
export function Sheet(props: SheetProps) {
  // A modal is drawn outside its screen, so it must be hidden when another screen covers that one.
  const isFocused = useIsFocused();
  return (
    <Modal transparent visible={isFocused} aria-label={props.label}>
      <OpenSheet {...props} />
    </Modal>
  );
}

function OpenSheet({ onDismiss, children }: SheetProps) {
  const look = useSheetLook();
  const overlayRef = useRef<ViewElement>(null);
  const closeRef = useRef<() => void>(undefined);
  const close = () => closeRef.current?.();
  const time = useReduceMotion() ? 0 : slideTime;
  const getTime = useEffectEvent(() => time);
  const onClosed = useEffectEvent(onDismiss);

  useLayoutEffect(() => {
    const overlay = overlayRef.current as unknown as HTMLElement;
    const [backdrop, sheet] = overlay.children as unknown as [HTMLElement, HTMLElement];
    const slide = (share: number, ms = getTime()) => slideSheet({ backdrop, sheet }, share, ms);
    let closing: ReturnType<typeof setTimeout> | undefined;
    const slideAway = () => {
      if (closing) return;
      slide(1);
      closing = setTimeout(() => onClosed(), getTime());
    };
    closeRef.current = slideAway;
    const unfollow = followPull(sheet, {
      onPull: (distance) => slide(distance / sheet.offsetHeight, 0),
      onRelease: (distance, speed) => {
        const isFar = distance > sheet.offsetHeight * pullToClose.share;
        if (isFar || speed > pullToClose.speed) slideAway();
        else slide(0);
      },
    });
    const onKey = ({ key, target }: KeyboardEvent) => {
      // Escape closes a dialog over the sheet, not the sheet.
      const isForSheet = overlay.contains(target as Node) || !document.querySelector('dialog[open]');
      if (key === 'Escape' && isForSheet) slideAway();
    };
    document.addEventListener('keydown', onKey);
    slide(1, 0);
    slide(0);
    return () => {
      clearTimeout(closing);
      unfollow();
      document.removeEventListener('keydown', onKey);
      if (!closing && getTime()) slideCopyAway(overlay, getTime());
    };
  }, []);

  return (
    <View ref={overlayRef} style={[StyleSheet.absoluteFill, look.screen]}>
      {/* Not a `Pressable`: the Tab key would stop on it. */}
      <View role="presentation" {...({ onClick: close } as object)} style={look.backdrop} />
      <View style={look.sheet}>
        <SheetHandle onPress={close} />
        {children({ style: { overscrollBehavior: 'contain' } as object })}
      </View>
    </View>
  );
}
