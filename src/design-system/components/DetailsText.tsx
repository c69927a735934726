import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface DetailsTextProps {
  details?: string;
  alignment?: Alignment;
}

export const DetailsText = ({ details, alignment }: DetailsTextProps) => (
  <TextStack alignment={alignment} texts={[['details', details]]} />
);

export const LoadingDetailsText = (_: DetailsTextProps) => <LoadingTextStack bars={[['details']]} />;
