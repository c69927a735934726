import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions, type ViewStyle } from 'react-native';
import { usePreference } from '@/core/preferences/usePreference';
import { getString } from '@/core/texts/getString';
import { SecurityStatus } from '@/design-system/components/SecurityStatus';
import { Alert } from '@/design-system/elements/Alert';
import { AnimatedView } from '@/design-system/elements/AnimatedView';
import type { Motion } from '@/design-system/elements/motion';
import { Presence } from '@/design-system/elements/Presence';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useShowGlenvoFloatingComponent } from '../products/glenvo';
import { getStatusInfo } from './getStatusInfo';
import { statusToLocalizedText } from './securityStatusMaps';
import { useSecurityRecords } from './useSecurityRecords';

interface GlenvoFloatingStatusComponentProps {
  /** Of the subscription in view. */
  subscriptionProductId: number | string | undefined;
  /** A tap on the badge. */
  onPress: () => void;
  /** False while the page scrolls; hides the badge, not the large form. */
  isFloatingComponentVisible: boolean;
  isVisible?: boolean;
}

/** Milliseconds for which the large form stays. */
const duration = { urgent: 5000, usual: 4000 };
const fading: Motion['transition'] = { of: ['opacity', 'transform'], ms: 200 };
const passingTaps: ViewStyle = { pointerEvents: 'box-none' };
const outOfSight: ViewStyle = { opacity: 0, transform: [{ translateY: 24 }] };
const place: ViewStyle = { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' };

/** The customer's security status over the front page: large at first, from then on a badge at the bottom. */
export function GlenvoFloatingStatusComponent({
  subscriptionProductId,
  onPress,
  isFloatingComponentVisible,
  isVisible = false,
}: GlenvoFloatingStatusComponentProps) {
  const { spacing } = useKvadra().theme;
  const { height } = useWindowDimensions();
  const { showMobileOverlay, showInternetOverlay } = useShowGlenvoFloatingComponent(subscriptionProductId);
  const isEnabled = showMobileOverlay || showInternetOverlay;
  const { records } = useSecurityRecords(isEnabled);
  const [isFloating, setIsFloating] = usePreference('hasGlenvoOverlayBeenShownThisSession');

  const { status, statusText } = getStatusInfo(records);
  const isKnown = isEnabled && status !== 'neutral';
  const isWaiting = isKnown && !isFloating;
  const startTimer = useEffectEvent(() => {
    const isUrgent = status === 'critical' || status === 'warning';
    return setTimeout(() => setIsFloating(true), duration[isUrgent ? 'urgent' : 'usual']);
  });
  useEffect(() => {
    if (!isWaiting) return;
    const timer = startTimer();
    return () => clearTimeout(timer);
  }, [isWaiting]);

  const isHidden = isFloating && !isFloatingComponentVisible;
  const spoken = `${getString('generic_securityStatus')}: ${statusToLocalizedText(status)}. ${statusText}`;
  return (
    <Presence from="below" style={[place, isFloating ? { bottom: spacing.L } : { top: height / 3.5 }]}>
      {isKnown && isVisible && (
        <Alert says={[spoken]} style={passingTaps}>
          {/* Hidden by its style, since screen readers would read it aloud again each time it is mounted. */}
          <AnimatedView transition={fading} style={[passingTaps, isHidden && outOfSight]}>
            <SecurityStatus
              label={statusText}
              status={status}
              variant={isFloating ? 'floating' : 'overlay'}
              // The large form covers buttons, so a tap shrinks it to the badge.
              onClick={isFloating ? onPress : () => setIsFloating(true)}
              accessibilityLabel={spoken}
              style={isHidden && { pointerEvents: 'none' }}
            />
          </AnimatedView>
        </Alert>
      )}
    </Presence>
  );
}
