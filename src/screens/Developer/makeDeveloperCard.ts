import type { OptionalItem, StackItem } from '@/framework/content/types';
import { makeScreenStack } from '@/framework/layouts/makeScreenStack';

/** A card of one slot; a press anywhere on it counts. */
export const makeDeveloperCard = (key: string, blocks: OptionalItem[], onPress?: () => void): StackItem =>
  makeScreenStack([{ onPress, blocks }], key);
