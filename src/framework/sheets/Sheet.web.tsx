import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { View, type ViewElement } from '@/design-system/elements/View';
import { useReduceMotion } from '@/design-system/theme/system';
import { followPull } from './followPull.web';
import { SheetHandle } from './SheetHandle';
import { pullToClose, type SheetProps, slideTime, useSheetLook } from './sheetLook';
import { slideLikenessAway, slideSheet } from './slideSheet.web';

/** A sheet that rises from the bottom, over tabs and header, and can be pulled down again. */
export function Sheet(props: SheetProps) {
  // It lies outside its screen, so it has to go by itself when another screen covers that.
  const isFocused = useIsFocused();
  return (
    <Modal transparent visible={isFocused} aria-label={props.label}>
      <RisenSheet {...props} />
    </Modal>
  );
}

function RisenSheet({ onDismiss, children }: SheetProps) {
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
      // A dialog over the sheet keeps its own Escape.
      const isMeant = overlay.contains(target as Node) || !document.querySelector('dialog[open]');
      if (key === 'Escape' && isMeant) slideAway();
    };
    document.addEventListener('keydown', onKey);
    slide(1, 0);
    slide(0);
    return () => {
      clearTimeout(closing);
      unfollow();
      document.removeEventListener('keydown', onKey);
      if (!closing && getTime()) slideLikenessAway(overlay, getTime());
    };
  }, []);

  return (
    <View ref={overlayRef} style={[StyleSheet.absoluteFill, look.screen]}>
      {/* No `Pressable`: the focus would stop on it when it goes round. */}
      <View role="presentation" {...({ onClick: close } as object)} style={look.backdrop} />
      <View style={look.sheet}>
        <SheetHandle onPress={close} />
        {children({ style: { overscrollBehavior: 'contain' } as object })}
      </View>
    </View>
  );
}
