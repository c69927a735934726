/** A button on a card. */
export interface CardAction {
  label: string;
  action?: () => void;
}
