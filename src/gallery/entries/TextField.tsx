import { useState } from 'react';
import { DatePicker, LoadingDatePicker } from '@/design-system/components/DatePicker';
import { LoadingTextField, TextField, type TextFieldProps } from '@/design-system/components/TextField';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

const sizes = ['S', 'M', 'L'] as const;

function Field(props: TextFieldProps) {
  const [value, setValue] = useState(props.value ?? '');
  return <TextField label="Telefonnummer" {...props} value={value} onChangeText={setValue} />;
}

function Dates() {
  const [date, setDate] = useState<Date | undefined>(new Date(2025, 2, 5, 9, 5));
  const props = { date, onChangeDate: (next?: Date) => next && setDate(next) };
  return (
    <View style={{ gap: 16 }}>
      {sizes.map((size) => (
        <DatePicker key={size} {...props} size={size} label="Dato for overføring" />
      ))}
      <DatePicker {...props} type="time" />
      <LoadingDatePicker label="…" />
    </View>
  );
}

export const examples: Example[] = [
  ...sizes.map((size) => ({
    name: size,
    draw: () => <Field size={size} value="412 34 567" hint={{ type: 'info', message: 'Åtte siffer' }} />,
  })),
  {
    name: 'empty, optional',
    draw: () => <Field placeholder="Navn på SIM-kortet" optional optionalLabel="Valgfritt" />,
  },
  {
    name: 'error',
    draw: () => (
      <Field
        value="412 34"
        hint={{ type: 'error', message: 'Nummeret er for kort. Skriv inn alle åtte sifrene i nummeret.' }}
      />
    ),
  },
  {
    name: 'disabled',
    draw: () => <Field value="412 34 567" disabled hint={{ type: 'info', message: 'Kan ikke endres' }} />,
  },
  { name: 'readonly', draw: () => <Field value="412 34 567" readonly /> },
  { name: 'loading', draw: () => <LoadingTextField hint={{ type: 'info' }} /> },
  { name: 'DatePicker', draw: Dates },
];
