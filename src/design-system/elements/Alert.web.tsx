import type { AlertProps } from './Alert';
import { View } from './View';

/** Another text comes as an alert of its own: not every screen reader reads what changes in one it has read. */
export const Alert = ({ says, ...box }: AlertProps) => (
  <View key={says.filter(Boolean).join('. ')} role="alert" {...box} />
);
