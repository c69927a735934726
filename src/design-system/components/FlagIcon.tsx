import { Circle } from './Circle';
import { IllustratedLayout, type IllustratedRowProps } from './IllustratedLayout';
import { Image } from './Image';
import { withAnyFormat } from './pictureSource';

export interface FlagIconProps extends IllustratedRowProps {
  flagUri?: string;
}

export const FlagIcon = ({ flagUri = '', ...row }: FlagIconProps) => (
  <IllustratedLayout {...row}>
    <Circle size="XS" backgroundColor="bg-accent-primary">
      <Image
        source={withAnyFormat(flagUri)}
        contentFit="cover"
        imageStyle={{ width: 40, height: 40 }}
        // The circle is its box.
        placeholder={{ uiIcon: 'CameraIcon', size: 'M', style: {} }}
      />
    </Circle>
  </IllustratedLayout>
);
