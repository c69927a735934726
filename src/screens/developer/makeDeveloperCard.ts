import { makeScreenStack } from '@/framework/content/makeScreenStack';
import type { OptionalItem, StackItem } from '@/framework/content/types';

/** A card of one slot; a press anywhere on it counts. */
export const makeDeveloperCard = (key: string, blocks: OptionalItem[], onPress?: () => void): StackItem =>
  makeScreenStack([{ onPress, blocks }], key);
