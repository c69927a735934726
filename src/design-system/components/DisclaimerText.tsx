import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface DisclaimerTextProps {
  text?: string;
  alignment?: Alignment;
}

export const DisclaimerText = ({ text, alignment }: DisclaimerTextProps) => (
  <TextStack alignment={alignment} texts={[['info', text]]} />
);

export const LoadingDisclaimerText = (_: DisclaimerTextProps) => <LoadingTextStack bars={[['info']]} />;
