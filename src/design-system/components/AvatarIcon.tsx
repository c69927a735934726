import { AvatarGraphic } from './AvatarGraphic';
import { IllustratedLayout, type IllustratedRowProps } from './IllustratedLayout';

export interface AvatarIconProps extends IllustratedRowProps {
  initials: string;
}

export const AvatarIcon = ({ initials, ...row }: AvatarIconProps) => (
  <IllustratedLayout {...row}>
    <AvatarGraphic initials={initials} size="XS" />
  </IllustratedLayout>
);
