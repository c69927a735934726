import type { ReactElement } from 'react';
import { type SectionListProps, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { shadowStyle } from '@/design-system/theme/shadows';
import type { ContentItem, ScreenSection } from '../content/types';

/** What the sheet asks of the list in it, so that one finger can scroll the list and pull the sheet. */
export type SheetListProps = Pick<
  SectionListProps<ContentItem, ScreenSection<ContentItem>>,
  'onScroll' | 'scrollEventThrottle' | 'bounces' | 'overScrollMode' | 'style'
>;

export interface SheetProps {
  /** What a screen reader calls the sheet. */
  label?: string;
  /** Called once the sheet has slid away; never when its route is left by other means. */
  onDismiss: () => void;
  children: (listProps: SheetListProps) => ReactElement;
}

export const slideTime = 260;
export const dimmed = 0.6;
/** A pull closes the sheet when it is this fast (points a millisecond) or went this share of the height. */
export const pullToClose = { speed: 0.5, share: 0.4 };

/** `screen` holds the other two. Its padding keeps room above the sheet, also while a keyboard is open. */
export function useSheetLook(): { screen: ViewStyle; backdrop: ViewStyle; sheet: ViewStyle } {
  const { colors, radii, shadow, spacing } = useKvadra().theme;
  const { top } = useSafeAreaInsets();
  return {
    screen: { flex: 1, justifyContent: 'flex-end', paddingTop: top + spacing['2XL'] },
    backdrop: {
      ...StyleSheet.absoluteFill,
      backgroundColor: colors['bg-interactive-secondary_disabled'],
      opacity: dimmed,
    },
    sheet: {
      flexShrink: 1,
      backgroundColor: colors['bg-neutral-tertiary'],
      borderTopLeftRadius: radii.M,
      borderTopRightRadius: radii.M,
      ...shadowStyle(shadow.notPressed.S),
    },
  };
}
