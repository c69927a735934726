import { makeGroup } from '@/framework/content/commonItems';
import type { StackItem } from '@/framework/content/types';

interface Shortcut {
  title: string;
  onPress: () => void;
  /** Leads out of the app. */
  external?: boolean;
}

/** Written `condition && shortcut`, as content items are. */
export type OptionalShortcut = Shortcut | false | undefined | '' | 0;

export const makeShortcutList = (shortcuts: OptionalShortcut[]): StackItem =>
  makeGroup(
    'shortcuts',
    shortcuts
      .filter((shortcut) => !!shortcut)
      .map(({ title, onPress, external }, index) => ({
        type: 'linkGroupItem',
        // Two products may have one name.
        key: `${title}_${index}`,
        props: { text: title, icon: external ? 'ExternalLinkIcon' : 'RightIcon', onPress },
      })),
  );
