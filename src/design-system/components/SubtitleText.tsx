import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface SubtitleTextProps {
  title?: string;
  alignment?: Alignment;
}

export const SubtitleText = ({ title, alignment }: SubtitleTextProps) => (
  <TextStack alignment={alignment} texts={[['subtitle', title]]} />
);

export const LoadingSubtitleText = (_: SubtitleTextProps) => <LoadingTextStack bars={[['subtitle']]} />;
