import { type IllustratedColumnProps, IllustratedLayoutVertical } from './IllustratedLayoutVertical';
import { Image } from './Image';
import { withAnyFormat } from './pictureSource';

export interface HardwareVerticalProps extends IllustratedColumnProps {
  uri: string;
}

export const HardwareVertical = ({ uri, ...column }: HardwareVerticalProps) => (
  <IllustratedLayoutVertical {...column}>
    <Image
      source={withAnyFormat(uri)}
      contentFit="contain"
      imageStyle={{ width: 64, height: 64 }}
      placeholder={{ uiIcon: 'DevicesIcon', size: 'L' }}
    />
  </IllustratedLayoutVertical>
);
