import type { ScreenSection } from '../content/types';
import { BottomSheetView, type BottomSheetViewProps } from './BottomSheetView';

export interface BaseBottomSheetScreenProps extends BottomSheetViewProps {
  content: ScreenSection[];
}

/** What every bottom-sheet route draws. */
export function BaseBottomSheetScreen({
  topPadding = 'none',
  bottomPadding = 'none',
  ...props
}: BaseBottomSheetScreenProps) {
  return <BottomSheetView {...props} topPadding={topPadding} bottomPadding={bottomPadding} />;
}
