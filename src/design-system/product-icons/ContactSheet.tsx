import { Text } from '../components/Text';
import { View } from '../elements/View';
import { KvadraProvider, useKvadra } from '../theme/KvadraProvider';
import { type ProductIconSize, ProductPicture, productIconSizes } from './ProductPicture';
import type { ProductIconName } from './pictures';
import * as app from './sets/app';
import * as others from './sets/others';

const names = [app, others].flatMap((set) => Object.keys(set) as ProductIconName[]).sort();
const sizes = Object.keys(productIconSizes).reverse() as ProductIconSize[];

/** Every product picture at all six sizes with its name, light above dark. */
export function ContactSheet() {
  return (
    <View>
      {(['light', 'dark'] as const).map((mode) => (
        <KvadraProvider key={mode} defaultColorMode={mode}>
          <Sheet />
        </KvadraProvider>
      ))}
    </View>
  );
}

function Sheet() {
  const { colors, spacing } = useKvadra().theme;
  return (
    <View style={{ gap: spacing.L, padding: spacing.M, backgroundColor: colors['bg-neutral-primary'] }}>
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
