import { useState } from 'react';
import { Checkbox } from '@/design-system/components/Checkbox';
import { CheckboxItem, LoadingCheckboxItem } from '@/design-system/components/CheckboxItem';
import { LoadingRadioButtonItem, RadioButtonItem } from '@/design-system/components/RadioButtonItem';
import { LoadingSwitchItem, SwitchItem } from '@/design-system/components/SwitchItem';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const press = () => undefined;
const states = [
  {},
  { checked: true },
  { intermediate: true },
  { checked: true, error: true },
  { checked: true, disabled: true },
  { disabled: true },
];
const column = { gap: 16 } as const;

function Checkboxes() {
  const [checked, setChecked] = useState(true);
  const props = { checked, onPress: () => setChecked(!checked) };
  return (
    <View style={column}>
      <View style={{ flexDirection: 'row', gap: 24 }}>
        {states.map((state) => (
          <Checkbox key={JSON.stringify(state)} {...state} onPress={press} />
        ))}
      </View>
      <CheckboxItem {...props} description="Jeg har lest vilkårene" info="Gjelder alle abonnementene dine" />
      <CheckboxItem
        {...props}
        html="Jeg godtar <a href='https://example.com'>vilkårene for kjøp</a> og at abonnementet starter i dag"
        onHTMLLinkPress={press}
      />
      <LoadingCheckboxItem info="…" />
    </View>
  );
}

function Radios() {
  const [chosen, setChosen] = useState('Lys');
  const texts = ['Lys', 'Mørk', 'Følg systemet'];
  return (
    <View style={column}>
      {texts.map((text) => (
        <RadioButtonItem
          key={text}
          description={text}
          info={text === 'Følg systemet' ? ['Bytter med telefonen', 'Anbefalt'] : undefined}
          selected={text === chosen}
          onPress={() => setChosen(text)}
        />
      ))}
      <RadioButtonItem description="Feil" selected error onPress={press} />
      <RadioButtonItem description="Ikke tilgjengelig" selected disabled onPress={press} />
      <LoadingRadioButtonItem description="" info="…" selected onPress={press} />
    </View>
  );
}

function Switches() {
  const [isOn, setOn] = useState(true);
  const flip = () => setOn(!isOn);
  return (
    <View style={column}>
      <SwitchItem description="Nettvern" selected={isOn} onPress={flip} />
      <SwitchItem
        description="Varsler om forbruk på alle abonnementene mine"
        info="Vi sier fra når du har brukt 80 %"
        selected={!isOn}
        onPress={flip}
      />
      <SwitchItem description="Ikke tilgjengelig" selected disabled onPress={flip} />
      <SwitchItem description="Ikke tilgjengelig" selected={false} disabled onPress={flip} />
      <LoadingSwitchItem description="" info="…" selected onPress={flip} />
    </View>
  );
}

export const examples: Example[] = [
  { name: 'Checkbox, CheckboxItem', draw: Checkboxes },
  { name: 'RadioButtonItem', draw: Radios },
  { name: 'SwitchItem', draw: Switches },
];
