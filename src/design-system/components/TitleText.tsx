import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface TitleTextProps {
  title?: string;
  alignment?: Alignment;
}

export const TitleText = ({ title, alignment }: TitleTextProps) => (
  <TextStack alignment={alignment} texts={[['title', title]]} />
);

export const LoadingTitleText = (_: TitleTextProps) => <LoadingTextStack bars={[['title', 'XL']]} />;
