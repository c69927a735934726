import { useEffect } from 'react';
import { remoteText } from '@/core/remote-config/remoteConfig';
import { crashReporter } from '@/platform/crashReporter';

const animations = ['shift', 'fade', 'none'] as const;

/** How tabs change, as the operator set it; nothing when that isn't one of the known ways. */
export function getBottomTabAnimationConfig(): (typeof animations)[number] | undefined {
  const value = remoteText('bottomTabAnimation');
  return animations.find((animation) => animation === value);
}

/** Tags crash reports with the way tabs change. */
export function useSetSentryBottomAnimationInScope(): void {
  useEffect(() => crashReporter.setTag('bottomTabAnimation', getBottomTabAnimationConfig()), []);
}
