import { valueHolder } from '@/core/ValueHolder';

export interface SnackAction {
  title: string;
  onPress: () => void;
}

export interface Snack {
  id: string;
  /** Several texts are drawn as separate lines. */
  message: string | string[];
  action?: SnackAction;
  dismissable?: boolean;
  onDismiss?: () => void;
}

const maxSnacks = 4;
const snackDuration = 5000;

/** The short messages above the tab bar, oldest first. */
export class SnackService {
  readonly snacks$ = valueHolder<readonly Snack[]>([]);
  private keyCounter = 0;

  modify(fn: (snacks: readonly Snack[]) => readonly Snack[]): void {
    this.snacks$.set(fn(this.snacks$.get()));
  }

  clearSnack(snack: Pick<Snack, 'id'>): void {
    this.modify((snacks) =>
      snacks.some(({ id }) => id === snack.id) ? snacks.filter(({ id }) => id !== snack.id) : snacks,
    );
  }

  /** A snack that goes by itself. */
  showSnack(message: Snack['message'], action?: SnackAction): void {
    this.showSnackInternal(message, action);
  }

  /**
   * With `dismissable`, a snack that stays until the user dismisses it. The returned function lets it go after the usual
   * time.
   */
  showStickySnack(message: Snack['message'], action?: SnackAction, dismissable?: boolean): () => void {
    const snack = this.showSnackInternal(message, action, dismissable);
    return () => this.clearSoon(snack);
  }

  private clearSoon(snack: Snack): void {
    setTimeout(() => this.clearSnack(snack), snackDuration);
  }

  private showSnackInternal(message: Snack['message'], action?: SnackAction, dismissable?: boolean): Snack {
    this.keyCounter += 1;
    const snack: Snack = { id: `snack${this.keyCounter}`, message, action, dismissable };
    if (dismissable) snack.onDismiss = () => this.clearSnack(snack);
    else this.clearSoon(snack);
    this.modify((snacks) => [...snacks, snack].slice(-maxSnacks));
    return snack;
  }
}
