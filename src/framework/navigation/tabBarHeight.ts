import { createContext } from 'react';
import { valueHolder } from '@/core/ValueHolder';

/** Snacks stand above the tab bar. Keeps the last height while no bar shows. */
export const tabBarHeight$ = valueHolder(60);

/** Whether the bar stands below a page. It keeps free by itself what the phone's own buttons take. */
export const IsAboveTabBar = createContext(false);
