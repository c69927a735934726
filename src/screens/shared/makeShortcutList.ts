import { withoutTheBools } from '@/core/arrays';
import { makeGroup } from '@/framework/content/commonItems';
import type { StackItem } from '@/framework/content/types';

export interface Shortcut {
  title: string;
  onPress: () => void;
  /** Leads out of the app. */
  external?: boolean;
}

export const makeShortcutList = (shortcuts: (Shortcut | false)[]): StackItem =>
  makeGroup(
    'shortcuts',
    withoutTheBools(shortcuts).map(({ title, onPress, external }, index) => ({
      type: 'linkGroupItem',
      // Two products may have one name.
      key: `${title}_${index}`,
      props: { text: title, icon: external ? 'ExternalLinkIcon' : 'RightIcon', onPress },
    })),
  );
