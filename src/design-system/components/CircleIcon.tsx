import type { UIIconName } from '../icons';
import { CircleIconUI } from './CircleIconUI';
import { IllustratedLayout, type IllustratedRowProps } from './IllustratedLayout';

export interface CircleIconProps extends IllustratedRowProps {
  icon?: UIIconName;
}

export const CircleIcon = ({ icon = 'VeltrumIcon', ...row }: CircleIconProps) => (
  <IllustratedLayout {...row}>
    <CircleIconUI icon={icon} size="XS" backgroundColor="bg-accent-primary" />
  </IllustratedLayout>
);
