import { valueHolder } from '@/core/ValueHolder';

/** Snacks stand above the tab bar. Keeps the last height while no bar shows. */
export const tabBarHeight$ = valueHolder(60);
