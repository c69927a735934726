import type { AlertProps } from './Alert';
import { View } from './View';

export const Alert = ({ says: _, ...box }: AlertProps) => <View role="alert" {...box} />;
