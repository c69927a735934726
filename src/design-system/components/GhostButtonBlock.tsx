import { ButtonBlock, type ButtonBlockProps } from './ButtonBlock';

const types = ['tertiary', 'tertiary'] as const;

export const GhostButtonBlock = (props: ButtonBlockProps) => <ButtonBlock {...props} types={types} />;

export const LoadingGhostButtonBlock = (props: ButtonBlockProps) => (
  <ButtonBlock {...props} types={types} isLoading />
);
