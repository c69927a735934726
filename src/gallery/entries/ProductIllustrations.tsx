import { HardwareVertical } from '@/design-system/components/HardwareVertical';
import { LoadingIllustratedLayoutVertical } from '@/design-system/components/IllustratedLayoutVertical';
import {
  LoadingProductIconRightTitleDescription,
  ProductIconRightTitleDescription,
} from '@/design-system/components/ProductIconRightTitleDescription';
import {
  LoadingProductIconRightTitleTagline,
  ProductIconRightTitleTagline,
} from '@/design-system/components/ProductIconRightTitleTagline';
import { ProductIconVertical } from '@/design-system/components/ProductIconVertical';
import {
  LoadingStandaloneProductIcon,
  StandaloneProductIcon,
} from '@/design-system/components/StandaloneProductIcon';
import { LoadingStandaloneUIIcon, StandaloneUIIcon } from '@/design-system/components/StandaloneUIIcon';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';
import { phone } from './samplePictures';

const row = { flexDirection: 'row', gap: 16, alignItems: 'center' } as const;
const card = { title: 'Sikkerhetspakke', tagline: ['Beskytt deg på nett', '49 kr/md.'] };
const promotion = { overline: 'Tilbud', title: 'Reis med data i hele verden', tagline: 'Fra 99 kr per døgn' };
const roaming = {
  title: 'Bruk i utlandet',
  description: 'Du kan ringe og surfe som hjemme i hele EU og EØS.',
  info: 'Gjelder til 1. januar',
};

export const examples: Example[] = [
  {
    name: 'Interface icons alone',
    draw: () => (
      <View style={row}>
        {(['S', 'M', 'L', 'XL', '2XL'] as const).map((size) => (
          <StandaloneUIIcon key={size} icon="WiFiHomeIcon" size={size} />
        ))}
        <LoadingStandaloneUIIcon size="L" />
      </View>
    ),
  },
  {
    name: 'Product icons alone',
    draw: () => (
      <View style={row}>
        <StandaloneProductIcon icon="FiberIcon" size="S" />
        <StandaloneProductIcon iconSource={phone} size="S" />
        <StandaloneProductIcon iconSource="/missing.png" size="S" />
        <LoadingStandaloneProductIcon size="S" />
      </View>
    ),
  },
  {
    name: 'Columns',
    draw: () => (
      <View style={{ ...row, alignItems: 'flex-start' }}>
        <ProductIconVertical {...card} productIcon="NUVELIcon" />
        <HardwareVertical title="Mobil" tagline={['128 GB']} uri={phone} />
        <LoadingIllustratedLayoutVertical {...card} />
      </View>
    ),
  },
  {
    name: 'Title and tagline',
    draw: () => <ProductIconRightTitleTagline {...promotion} productIcon="FlendoUtlandIcon" />,
  },
  { name: 'Title and tagline, loading', draw: () => <LoadingProductIconRightTitleTagline {...promotion} /> },
  {
    name: 'Title and description',
    draw: () => <ProductIconRightTitleDescription {...roaming} productIcon="EUInkludertIcon" />,
  },
  {
    name: 'Title and description, loading',
    draw: () => <LoadingProductIconRightTitleDescription {...roaming} />,
  },
];
