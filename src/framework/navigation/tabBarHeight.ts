import { createContext } from 'react';
import { valueHolder } from '@/core/ValueHolder';

/** Snacks stand above the tab bar. Keeps the last height while no bar shows. */
export const tabBarHeight$ = valueHolder(60);

/** Whether the tab bar stands below a page, which then needs no room for the phone's own buttons. */
export const IsAboveTabBar = createContext(false);
