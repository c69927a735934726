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
        // The circle is the placeholder's box, so it needs no style of its own.
        placeholder={{ uiIcon: 'CameraIcon', size: 'M', style: {} }}
      />
    </Circle>
  </IllustratedLayout>
);
