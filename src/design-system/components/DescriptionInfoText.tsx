import type { Alignment } from './Text';
import { LoadingTextStack, TextStack } from './TextStack';

export interface DescriptionInfoTextProps {
  description?: string;
  info: string | string[];
  alignment?: Alignment;
}

const listOf = (info: string | string[]) => (Array.isArray(info) ? info : [info]);

export const DescriptionInfoText = ({ description, info, alignment }: DescriptionInfoTextProps) => (
  <TextStack
    alignment={alignment}
    texts={[['description', description], ...listOf(info).map((line) => ['info', line] as const)]}
  />
);

export const LoadingDescriptionInfoText = ({ info }: DescriptionInfoTextProps) => (
  <LoadingTextStack bars={[['description'], ...listOf(info).map(() => ['info', 'S'] as const)]} />
);
