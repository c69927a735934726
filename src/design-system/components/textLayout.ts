import { StyleSheet } from 'react-native';
import type { Alignment, TextLook } from './Text';

/** The boxes that text styles and their skeletons share. */
export const textLayoutStyles = StyleSheet.create({
  // In a column they share the height evenly; none may become lower than its text, or the next would lie over it.
  container: { flex: 1, minHeight: 'auto', justifyContent: 'center' },
  containerRow: { flexDirection: 'row' },
  verticalContainer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flex: 1,
    minHeight: 'auto',
    alignItems: 'flex-end',
  },
  justifyLeft: { justifyContent: 'flex-start' },
  justifycenter: { justifyContent: 'center' },
  justifyRight: { justifyContent: 'flex-end' },
});

/**
 * For a label beside a value, which moves below if the label gets less than 40 % or than its longest word. It mustn't
 * shrink: phones ignore the basis of a row's only box that both grows and shrinks, and squeeze it to single letters.
 */
export const labelBesideValue = { flexGrow: 1, flexBasis: '40%', minWidth: 'auto' } as const;

const places = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** Where an alignment puts things along a row. */
export const alignContent = (alignment?: Alignment) => alignment && places[alignment];

/** The lines that text styles are made of; text and skeleton take the same record, so their heights agree. */
export const lines = {
  title: { type: 'Title', size: '2XS', weight: 'Bold' },
  titleLarge: { type: 'Title', size: 'XS', weight: 'Bold' },
  onboardingTitle: { type: 'Title', size: 'M', weight: 'Bold' },
  subtitle: { type: 'Title', size: '2XS', weight: 'Medium', color: 'text-neutral-secondary' },
  overline: { size: 'XS', weight: 'Bold', color: 'text-neutral-tertiary' },
  tagline: { size: 'XS', color: 'text-neutral-secondary' },
  info: { size: 'XS', color: 'text-neutral-tertiary' },
  description: { size: 'S' },
  details: { size: 'S', weight: 'Bold' },
  support: { size: '2XS', color: 'text-neutral-tertiary' },
  supportBold: { size: '2XS', weight: 'Bold', color: 'text-neutral-tertiary' },
  figure: { type: 'Display', size: 'M', color: 'text-interactive-primary' },
  figureDetails: { size: 'M' },
} satisfies Record<string, TextLook>;
