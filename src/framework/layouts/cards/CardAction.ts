/** What a card turns into a button. */
export interface CardAction {
  label: string;
  action?: () => void;
}
