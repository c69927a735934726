import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { Screen } from '@/framework/content/Screen';
import type { ScreenProps } from '@/framework/navigation/types';
import { makeOnboardingContent, makeOnboardingFooter } from './makeOnboardingContent';
import { useGetGlenvoOnboardingStatusStack } from './useGetGlenvoOnboardingStatusStack';

/** Introduces a new security subscription, and leads on to what is left to activate. */
export function GlenvoOnboardingScreen({ navigation }: ScreenProps<'GlenvoOnboardingScreen'>) {
  const { height } = useWindowDimensions();
  const { spacing } = useKvadra().theme;
  const [page, onChange] = useState(0);
  const activation = useGetGlenvoOnboardingStatusStack(navigation);
  const shown = { page, onChange, activation };
  return (
    <Screen
      layout="default"
      topMargin="none"
      content={makeOnboardingContent(shown, { filmHeight: height / 2.2, inset: spacing.L })}
      stickyFooter={makeOnboardingFooter(shown, activation)}
    />
  );
}
