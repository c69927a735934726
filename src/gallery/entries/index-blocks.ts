import type { EntryTable } from '../types';

export const blocks: EntryTable = {
  Cards: () => import('./Cards'),
  Carousel: () => import('./Carousel'),
  StackLayout: () => import('./StackLayout'),
  InfoBlocks: () => import('./InfoBlocks'),
  Links: () => import('./Links'),
  ListRows: () => import('./ListRows'),
  Progress: () => import('./Progress'),
  Screen: () => import('./Screen'),
  SecurityStatus: () => import('./SecurityStatus'),
  SubscriptionCarousel: () => import('./SubscriptionCarousel'),
  TextRows: () => import('./TextRows'),
};
