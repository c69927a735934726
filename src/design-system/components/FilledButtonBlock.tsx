import { ButtonBlock, type ButtonBlockProps } from './ButtonBlock';

const types = ['primary', 'secondary'] as const;

export const FilledButtonBlock = (props: ButtonBlockProps) => <ButtonBlock {...props} types={types} />;

export const LoadingFilledButtonBlock = (props: ButtonBlockProps) => (
  <ButtonBlock {...props} types={types} isLoading />
);
