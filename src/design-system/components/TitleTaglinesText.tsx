import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface TitleTaglinesTextProps {
  title?: string;
  taglines: string[];
  alignment?: Alignment;
}

export const TitleTaglinesText = ({ title, taglines, alignment }: TitleTaglinesTextProps) => (
  <TextStack
    alignment={alignment}
    texts={[['title', title], ...taglines.map((tagline) => ['tagline', tagline] as const)]}
  />
);

export const LoadingTitleTaglinesText = ({ taglines }: TitleTaglinesTextProps) => (
  <LoadingTextStack bars={[['title', 'L'], ...taglines.map(() => ['tagline', 'S'] as const)]} />
);
