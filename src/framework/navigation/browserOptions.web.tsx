import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, type ViewStyle } from 'react-native';
import type { RouteRecord } from './routeRecord';
import { ScreenHeader } from './ScreenHeader.web';

const rise = {
  animationKeyframes: {
    from: { transform: 'translateY(48px)', opacity: 0 },
    to: { transform: 'none', opacity: 1 },
  },
  animationDuration: '220ms',
  animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
} as ViewStyle;
// Keyframes only work from a style sheet.
const styles = StyleSheet.create({ rise });

const header: NativeStackNavigationOptions['header'] = (props) => <ScreenHeader {...props} />;

/** What the browser's stack lacks: a header with a large title, and modals that come from below. */
export const browserOptions = ({ presentation }: RouteRecord): NativeStackNavigationOptions => ({
  header,
  ...(presentation === 'modal' && { contentStyle: styles.rise }),
});
