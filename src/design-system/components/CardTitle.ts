import { createContext, useContext } from 'react';

/** The title of the card that holds a component, or of the section where the card has none. */
export const CardTitle = createContext<string | undefined>(undefined);

/** "Remove, My phone": what a button says aloud, since its short label alone doesn't tell what it is for. */
export function useNameInCard(label?: string): string | undefined {
  const title = useContext(CardTitle);
  return label && title && !label.includes(title) ? `${label}, ${title}` : label;
}
