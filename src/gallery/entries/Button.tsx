import { Button, type ButtonProps, LoadingButton } from '@/design-system/components/Button';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { Example } from '../types';

const types = ['primary', 'secondary', 'tertiary'] as const;
const sizes = ['XS', 'S', 'M', 'L'] as const;
const press = () => undefined;

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 } as const;

function Inverted() {
  const { colors } = useKvadra().theme;
  return (
    <View style={[row, { backgroundColor: colors['bg-accent-primary_standout'], padding: 16 }]}>
      <Button label="Angre" type="tertiary" inverted onPress={press} />
      <Button type={undefined} label="Uten type" icon="CloseIcon" size="S" onPress={press} />
    </View>
  );
}

const all = (props: ButtonProps) => (
  <View style={row}>
    {types.map((type) => (
      <Button key={type} type={type} label="Bestill" onPress={press} {...props} />
    ))}
  </View>
);

export const examples: Example[] = [
  ...sizes.map((size) => ({
    name: size,
    draw: () => (
      <View style={{ gap: 8 }}>
        {all({ size, icon: 'RightIcon' })}
        <View style={row}>
          <LoadingButton size={size} />
          <LoadingButton size={size} widthSize="L" />
        </View>
      </View>
    ),
  })),
  { name: 'disabled', draw: () => all({ disabled: true, icon: 'RightIcon' }) },
  {
    name: 'icon alone, icon left',
    draw: () => (
      <View style={row}>
        <Button
          type="secondary"
          size="S"
          icon="SettingsIcon"
          accessibilityLabel="Innstillinger"
          onPress={press}
        />
        <Button
          type="secondary"
          size="S"
          icon="PlusIcon"
          iconPlacement="left"
          label="Legg til"
          onPress={press}
        />
      </View>
    ),
  },
  { name: 'inverted; without a type', draw: Inverted },
  {
    name: 'long',
    draw: () => (
      <Button
        type="primary"
        icon="RightIcon"
        label="Bekreft bestillingen og gå videre til betalingsopplysningene"
        onPress={press}
      />
    ),
  },
];
