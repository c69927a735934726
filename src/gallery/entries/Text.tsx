import { LoadingText, Text, type TextType, type TextWeight } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import type { TextSize } from '@/design-system/theme/fonts';
import type { Example } from '../types';

const sizes: TextSize[] = ['2XL', 'XL', 'L', 'M', 'S', 'XS', '2XS'];
const weights: TextWeight[] = ['Light', 'Normal', 'Medium', 'Bold', 'ExtraBoldSlanted', 'Italic'];
const types: TextType[] = ['Text', 'Title', 'Display'];

export const examples: Example[] = [
  ...types.map((type) => ({
    name: `${type}, sizes`,
    draw: () => (
      <View>
        {sizes.map((size) => (
          <Text key={size} type={type} size={size}>
            {`${size} Blåbærøl`}
          </Text>
        ))}
      </View>
    ),
  })),
  ...types.slice(0, 2).map((type) => ({
    name: `${type}, weights`,
    draw: () => (
      <View>
        {weights.map((weight) => (
          <Text key={weight} type={type} size="S" weight={weight}>
            {`${weight} 1 249,50 kr`}
          </Text>
        ))}
      </View>
    ),
  })),
  { name: 'Link', draw: () => <Text type="Link">Se hele fakturaen</Text> },
  {
    name: 'Loading',
    draw: () => (
      <View>
        <LoadingText type="Title" size="S" widthSize="XL" />
        <LoadingText />
        <LoadingText size="2XS" alignment="right" />
      </View>
    ),
  },
];
