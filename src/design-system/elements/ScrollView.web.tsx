import { ScrollView as NativeScrollView, type ViewStyle } from 'react-native';
import type { ScrollViewProps } from './ScrollView';

const still = { overflowX: 'hidden', overflowY: 'hidden' } as ViewStyle;

/** Where `scrollEnabled` is false, react-native-web would also keep a finger on the list from scrolling the page. */
export const ScrollView = ({ scrollEnabled = true, style, ...list }: ScrollViewProps) => (
  <NativeScrollView {...list} style={[style, !scrollEnabled && still]} />
);
