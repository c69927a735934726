import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface TitleTaglineTextProps {
  title?: string;
  tagline?: string;
  alignment?: Alignment;
  disableAnimation?: boolean;
}

export const TitleTaglineText = ({ title, tagline, alignment }: TitleTaglineTextProps) => (
  <TextStack
    alignment={alignment}
    texts={[
      ['title', title],
      ['tagline', tagline],
    ]}
  />
);

export const LoadingTitleTaglineText = ({ disableAnimation }: TitleTaglineTextProps) => (
  <LoadingTextStack
    disableAnimation={disableAnimation}
    bars={[
      ['title', 'L'],
      ['tagline', 'S'],
    ]}
  />
);
