import { valueHolder } from '@/core/ValueHolder';

/** Until then, nothing may compete with the front page for the network and the processor. */
export const isFrontPageDrawn$ = valueHolder(false);
