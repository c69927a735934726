import { useNetworkState } from '@/core/networkState';
import { getString } from '@/core/texts/getString';
import type { WarningBannerProps } from '@/design-system/components/WarningBanner';
import { type LayoutProps, LayoutScreen } from '../layouts/LayoutScreen';

export type { LayoutProps };

const noConnection = (): WarningBannerProps => ({
  title: getString('network_error_no_connection_popup_title'),
  description: getString('network_error_no_connection_popup_body'),
  state: 'critical',
});

/** What nearly every route draws: its content, and above it a banner while the phone is offline. */
export function Screen(props: LayoutProps) {
  const { isConnected } = useNetworkState();
  return <LayoutScreen {...props} stickyBanner={isConnected ? props.stickyBanner : noConnection()} />;
}
