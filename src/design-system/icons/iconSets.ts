import type { Drawing } from './draw';
import { type DrawingSet, drawingSets, useDrawingIn } from './drawingSets';
import { laterIcons } from './setSources';
import type * as app from './sets/app';
import * as first from './sets/first';
import type * as others from './sets/others';

export type UIIconName = keyof typeof first | keyof typeof app | keyof typeof others;
export type IconSet = DrawingSet<Drawing>;

const icons = drawingSets<Drawing>([() => first, ...laterIcons.ready], laterIcons.fetched);

export const useDrawing = (name: string) => useDrawingIn(icons, name);
