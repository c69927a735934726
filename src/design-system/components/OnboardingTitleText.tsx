import { type Alignment, LoadingText, Text } from './Text';
import { lines } from './textLayout';

export interface OnboardingTitleTextProps {
  title?: string;
  alignment?: Alignment;
}

export function OnboardingTitleText({ title, alignment }: OnboardingTitleTextProps) {
  return (
    <Text {...lines.onboardingTitle} alignment={alignment} accessibilityRole="header">
      {title}
    </Text>
  );
}

export function LoadingOnboardingTitleText(_: OnboardingTitleTextProps) {
  return <LoadingText {...lines.onboardingTitle} />;
}
