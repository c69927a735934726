import { valueHolder } from '@/core/ValueHolder';

/** Until then, nothing may compete with the page that the app starts on for the network and the processor. */
export const isFirstPageDrawn$ = valueHolder(false);
