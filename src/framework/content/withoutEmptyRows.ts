import type { ContentItem } from './types';

const isEmpty = (item: ContentItem) =>
  item.type === 'none' ||
  (item.type === 'stack' &&
    item.props.slots.every(({ blocks }) => blocks.every(({ type }) => type === 'none')));

/** Leaves out "none" items and stacks that hold nothing else. */
export const withoutEmptyRows = (rows: ContentItem[]): ContentItem[] => rows.filter((row) => !isEmpty(row));
