import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import {
  type ProductIconSize,
  ProductPicture,
  productIconSizes,
} from '@/design-system/product-icons/ProductPicture';
import type { ProductIconName } from '@/design-system/product-icons/pictures';
import * as app from '@/design-system/product-icons/sets/app';
import * as others from '@/design-system/product-icons/sets/others';
import type { Example } from '../types';

const names = [app, others].flatMap((set) => Object.keys(set) as ProductIconName[]).sort();
const sizes = Object.keys(productIconSizes).reverse() as ProductIconSize[];

const ContactSheet = () => (
  <View style={{ gap: 24 }}>
    {names.map((name) => (
      <View key={name}>
        <Text size="S">{name}</Text>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 }}>
          {sizes.map((size) => (
            <ProductPicture key={size} name={name} size={size} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

export const examples: Example[] = [
  { name: `${names.length} pictures at all six sizes`, draw: ContactSheet },
];
