import type { SnackService } from '@/core/snacks/SnackService';
import { navigationRef } from '@/framework/navigation/navigationRef';

/**
 * For what the customer mustn't miss: the snack stays until they close it or go to another screen, where it might cover a
 * button.
 */
export function showLastingSnack(snackService: SnackService, lines: string[]): void {
  const clearSoon = snackService.showStickySnack(lines, undefined, true);
  const stopListening = navigationRef.addListener('state', () => {
    stopListening();
    clearSoon();
  });
}
