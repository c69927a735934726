import type { ScreenSection } from '../content/types';
import { BottomSheetView, type BottomSheetViewProps } from './BottomSheetView';

/** What every bottom-sheet route draws, in place of `Screen`. */
export const BaseBottomSheetScreen = (props: BottomSheetViewProps & { content: ScreenSection[] }) => (
  <BottomSheetView {...props} />
);
