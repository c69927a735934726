/*
 * Lists the product pictures of two sets by name and draws each at every size in the size table.
 * Names and sizes are worked out once, when the module loads, so rendering only walks the two
 * lists.
 */
import { Text } from '../components/Text';
import { View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { type ProductIconSize, ProductPicture, productIconSizes } from './ProductPicture';
import type { ProductIconName } from './pictures';
import * as app from './sets/app';
import * as others from './sets/others';

/**
 * The sets are merged before sorting, so their names mix alphabetically. A name must occur in one
 * set only, since it is also the React key.
 */
const names = [app, others].flatMap((set) => Object.keys(set) as ProductIconName[]).sort();
/**
 * The table runs from XS, 48, to XXL, 240; reversing its keys puts the largest picture first in
 * each row.
 */
const sizes = Object.keys(productIconSizes).reverse() as ProductIconSize[];

/** Every product picture at all six sizes with its name; the gallery shows it in light and dark. */
export function ContactSheet() {
  const { spacing } = useKvadra().theme;
  return (
    <View style={{ gap: spacing.L }}>
      {names.map((name) => (
        <View key={name}>
          <Text size="S">{name}</Text>
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacing.M }}>
            {sizes.map((size) => (
              <ProductPicture key={size} name={name} size={size} />
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}
