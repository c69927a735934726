import type { ReactElement, Ref } from 'react';
import type { AccessibilityRole, AccessibilityState, FlexStyle } from 'react-native';
import type { ShadowSize } from '@/design-system/theme/shadows';
import type { ColorToken, Spacing } from '@/design-system/theme/tokens';
import type { Kind } from './kind';
import type { kinds } from './kinds';

type Kinds = typeof kinds;
export type ItemKind = keyof Kinds;

/** What the framework itself reads of an item's `props`; the component gets it as well. */
export interface RowProps {
  isLoading?: boolean;
  /** The gap between this row and its neighbours. */
  separatorSize?: Spacing;
  /** Makes the stack slot that holds it pressable. */
  isInteractive?: boolean;
}

export type PropsOf<K extends ItemKind> = (Kinds[K] extends Kind<infer Props> ? Props : never) & RowProps;

interface Item<Type extends string, Props> {
  type: Type;
  /** Unique among its siblings. */
  key: string;
  props: Props;
  /** Inside a stack: wins over the stack's own flag. */
  isLoading?: boolean;
  /** Inside a stack: the gap below. */
  separatorSize?: Spacing;
}

export type ItemOf<K extends ItemKind> = Item<K, PropsOf<K>>;
/** A card of slots below each other, with lines between. With `canvas` a group without card and lines. */
export type StackItem = Item<'stack', StackProps & RowProps>;
export type CarouselItem = Item<'carousel', CarouselProps & RowProps>;

/** Takes the place of a conditional row or block that isn't shown. */
export interface NoItem {
  type: 'none';
  key?: undefined;
  props?: undefined;
  isLoading?: undefined;
  separatorSize?: undefined;
}

export type ContentItem = { [K in ItemKind]: ItemOf<K> }[ItemKind] | StackItem | CarouselItem | NoItem;

/** Written `condition && item`, as React's children are. */
export type OptionalItem = ContentItem | false | undefined | null | '' | 0;

type FlexAlignment = 'flex-start' | 'flex-end' | 'center' | 'space-between' | 'space-around' | 'space-evenly';

/** Callers may leave blocks out (`OptionalItem`); what is drawn is a `StackSlot<ContentItem>`. */
export interface StackSlot<Block = OptionalItem> {
  blocks: Block[];
  /** How the blocks stand in the slot; the alignments mean the same in both directions. */
  layoutOptions?: {
    direction?: 'row' | 'column';
    alignmentHorizontal?: FlexAlignment | 'stretch' | 'baseline';
    alignmentVertical?: FlexAlignment | 'stretch' | 'baseline';
    gap?: number;
    flexWrap?: FlexStyle['flexWrap'];
  };
  fillWholeSlotWidth?: boolean;
  fillWholeSlotHeight?: boolean;
  /** The slot's bottom padding. */
  slotSeparatorSize?: Spacing;
  hideSeparatorLine?: boolean;
  onPress?: () => void;
  onDismissSlot?: () => void;
  /** What its buttons are for, where the first title in it doesn't tell. */
  subject?: string;
  accessibilityLabel?: string;
  /** What a press does, where only an icon shows it. */
  accessibilityHint?: string;
  /** "none": a block in the slot does the same as a press on the slot, and is what is announced. */
  accessibilityRole?: AccessibilityRole;
  accessibilityState?: AccessibilityState;
}

export type StackState = 'neutral' | 'critical' | 'info' | 'success' | 'warning' | 'attention';

export interface StackOptions {
  state?: StackState;
  /** No card: the blocks stand on the screen's background. */
  canvas?: boolean;
  /** No card: a band as wide as the window. */
  fullWidthCanvas?: boolean;
  transparent?: boolean;
  fillContainer?: boolean;
  shadow?: Exclude<ShadowSize, 'none'>;
  onPress?: () => void;
  onDismiss?: () => void;
  isLoading?: boolean;
  disableLoadingAnimation?: boolean;
  separatorSize?: Spacing;
}

export interface StackProps extends StackOptions {
  slots: StackSlot<ContentItem>[];
}

export interface CarouselHandle {
  /** Takes the number of a page, not of an item. */
  scrollToIndex(page: number, animated: boolean): void;
}

interface CarouselBase {
  content: OptionalItem[];
  cardType: 'horizontal' | 'vertical';
  isLoading?: boolean;
  disableLoadingAnimation?: boolean;
  disableScrolling?: boolean;
  showPageDots?: boolean;
  showPageDotArrows?: boolean;
  /** Key of an item, or of a block in one, under which the dots stand. */
  pageDotPositionKey?: string;
  /** Told of the page that the user went to. */
  onVisibleIndexChanged?: (page: number) => void;
  /** A page that the caller wants shown. */
  externalIndex?: number;
  ref?: Ref<CarouselHandle>;
  backgroundColor?: ColorToken;
  onEndReached?: () => void;
}

/** The presence of `fullScreenItems` decides the form, not its value. */
export type CarouselProps = CarouselBase &
  (
    | { fullScreenItems: true; screenPaddingHorizontal?: number }
    | { fullScreenItems?: never; forceDefaultItemWidth?: boolean; defaultItemWidth?: number }
  );

/** How stacks and carousels draw what they hold; the renderer hands it to them. */
export type DrawItem = (
  item: ContentItem,
  isLoading: boolean,
  disableAnimation?: boolean,
) => ReactElement<{ isInteractive?: boolean }> | null;

/** Callers may leave rows out (`OptionalItem`); what is drawn is a `ScreenSection<ContentItem>`. */
export interface ScreenSection<Row = OptionalItem> {
  /** Only a "title" section has a header. Left out, it follows from the title. */
  type?: 'title' | 'blank';
  key?: string;
  title?: string;
  /** Only where this field is given do rows turn into their skeletons. */
  isLoading?: boolean;
  /** For content that the operator arranges: a row that can't be drawn is left out, and the rest stays. */
  mayHoldFaults?: boolean;
  data: Row[];
}

export interface ScreenContent {
  dataSource: 'local';
  content: ScreenSection<ContentItem>[];
}
