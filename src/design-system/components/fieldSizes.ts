/** Text fields and date fields look alike: label, value and icon by the field's size. */
export const fieldSizes = {
  L: { label: 'M', paddingVertical: 16, fontSize: 20, lineHeight: 28, icon: 'M' },
  M: { label: 'S', paddingVertical: 12, fontSize: 18, lineHeight: 26, icon: 'M' },
  S: { label: 'XS', paddingVertical: 11, fontSize: 16, lineHeight: 22, icon: 'S' },
} as const;

export type FieldSize = keyof typeof fieldSizes;

export const fieldHeader = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginBottom: 6,
} as const;
