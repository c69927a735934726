import { toContentItems } from './toContentItems';
import type { StackItem, StackOptions, StackSlot } from './types';

/** The separator size goes to two places: a section reads it from the props, an enclosing stack from the item. */
export const makeScreenStack = (slots: StackSlot[], key: string, options?: StackOptions): StackItem => ({
  type: 'stack',
  key,
  props: { slots: slots.map((slot) => ({ ...slot, blocks: toContentItems(slot.blocks) })), ...options },
  ...(options?.separatorSize && { separatorSize: options.separatorSize }),
});
