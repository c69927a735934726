import { IllustratedLayout, type IllustratedRowProps } from './IllustratedLayout';
import { Image } from './Image';
import { withAnyFormat } from './pictureSource';

export interface HardwareIconProps extends IllustratedRowProps {
  /** A photo or a vector drawing. */
  hardwareUri: string | undefined;
}

export const HardwareIcon = ({ hardwareUri = '', ...row }: HardwareIconProps) => (
  <IllustratedLayout {...row}>
    <Image
      source={withAnyFormat(hardwareUri)}
      contentFit="contain"
      imageStyle={{ width: 48, height: 48 }}
      placeholder={{ uiIcon: 'DevicesIcon', size: 'L' }}
    />
  </IllustratedLayout>
);
