import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface TitleLargeTaglineOverlineTextProps {
  overline?: string;
  title?: string;
  tagline?: string;
  alignment?: Alignment;
}

export const TitleLargeTaglineOverlineText = ({
  overline,
  title,
  tagline,
  alignment,
}: TitleLargeTaglineOverlineTextProps) => (
  <TextStack
    alignment={alignment}
    texts={[
      ['overline', overline],
      ['titleLarge', title],
      ['tagline', tagline],
    ]}
  />
);

export const LoadingTitleLargeTaglineOverlineText = (_: TitleLargeTaglineOverlineTextProps) => (
  <LoadingTextStack
    bars={[
      ['overline', 'L'],
      ['titleLarge', 'S'],
      ['tagline', 'S'],
    ]}
  />
);
