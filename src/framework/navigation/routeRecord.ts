import type { TextKey } from '@/core/texts/getString';
import type { Param } from './params';

type Params = Record<string, Param<unknown, boolean>>;

/** The facts of one route. The navigator, links, titles and tracking all derive from them. */
export interface RouteRecord {
  /** Header title: a text's key, or a function where the parameters decide. Without it the screen sets its own. */
  title?: TextKey | ((params: Record<string, unknown>) => string);
  /** The page's name where its header shows no title. */
  pageTitle?: TextKey;
  /** Title of a developer's screen, the same in every language. */
  fixedTitle?: string;
  /** Pushed from the side unless told otherwise. */
  presentation?: 'modal' | 'sheet';
  animation?: 'slide_from_bottom' | 'fade_from_bottom';
  hasLargeTitle?: false;
  hasHeader?: false;
  /** False: a swipe doesn't close it. */
  hasGesture?: false;
  /** What closes a modal at the right of its header. */
  close?: 'goBack' | 'pop' | 'icon';
  /** The name under which analytics knows the screen; without it "unknown_screen". */
  trackingId?: string | ((params: Record<string, unknown>) => string | undefined);
  /** Makes the screen reachable by link. A part that begins with ":" is a parameter. */
  path?: string;
  params?: Params;
  /** Keeps what a link brings, such as a code, out of the page's address and so out of the browser's history. */
  hidesParams?: true;
  /** Keeps them out of the browser's storage as well: a reload of the page finds none. */
  forgetsParams?: true;
  /** Values of parameters that the opener leaves out. */
  initialParams?: object;
}

/** For `{ … } as const satisfies RouteRecords`: each record keeps its own type, and `navigate` takes its parameters from it. */
export type RouteRecords = Record<string, RouteRecord>;

/** A modal that slides up and shows its header with a small title. */
export const slideUp = {
  presentation: 'modal',
  animation: 'slide_from_bottom',
  hasLargeTitle: false,
} as const satisfies RouteRecord;
