import { HeroImage, LoadingHeroImage } from '@/design-system/components/HeroImage';
import { Image, LoadingImage } from '@/design-system/components/Image';
import { renderImageOrIcon } from '@/design-system/components/renderImageOrIcon';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { Example } from '../types';
import { landscape } from './samplePictures';

const small = { width: 120, height: 80, borderTopLeftRadius: 8, borderTopRightRadius: 8 };
const row = { flexDirection: 'row', gap: 8, alignItems: 'center' } as const;

export const examples: Example[] = [
  {
    name: 'Cover, contain, loading',
    draw: () => (
      <View style={row}>
        <Image source={landscape} contentFit="cover" imageStyle={small} />
        <Image source={landscape} contentFit="contain" imageStyle={small} />
        <LoadingImage imageStyle={small} />
      </View>
    ),
  },
  {
    name: 'Without address, failed, blurred',
    draw: () => (
      <View style={row}>
        <Image source="" imageStyle={small} />
        <Image source="/missing.png" placeholder={{ uiIcon: 'DevicesIcon', size: 'L' }} imageStyle={small} />
        <Image source={landscape} blurRadius={4} imageStyle={small} />
      </View>
    ),
  },
  {
    name: 'Hero with badge',
    draw: () => (
      <View>
        <HeroImage source={landscape} badge={{ label: 'Nyhet', disableTopMargin: true }} />
      </View>
    ),
  },
  { name: 'Hero, loading', draw: () => <LoadingHeroImage /> },
  {
    name: 'Marks beside a text',
    draw: () => {
      const { spacing } = useKvadra().theme;
      return (
        <View style={row}>
          {renderImageOrIcon(spacing, { type: 'icon', iconName: 'InfinityIcon' })}
          {renderImageOrIcon(spacing, { imgSrc: landscape, size: 'L' })}
          {renderImageOrIcon(spacing, { imgSrc: landscape, size: { width: 40 } })}
        </View>
      );
    },
  },
];
