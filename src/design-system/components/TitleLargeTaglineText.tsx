import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface TitleLargeTaglineTextProps {
  title?: string;
  tagline?: string;
  alignment?: Alignment;
}

export const TitleLargeTaglineText = ({ title, tagline, alignment }: TitleLargeTaglineTextProps) => (
  <TextStack
    alignment={alignment}
    texts={[
      ['titleLarge', title],
      ['tagline', tagline],
    ]}
  />
);

export const LoadingTitleLargeTaglineText = (_: TitleLargeTaglineTextProps) => (
  <LoadingTextStack
    bars={[
      ['titleLarge', 'L'],
      ['tagline', 'S'],
    ]}
  />
);
