import { LoadingTextStack, TextStack } from './TextStack';

export interface DetailsTextProps {
  details?: string;
}

export const DetailsText = ({ details }: DetailsTextProps) => <TextStack texts={[['details', details]]} />;

export const LoadingDetailsText = (_: DetailsTextProps) => <LoadingTextStack bars={[['details']]} />;
