import {
  type ComponentType,
  type ReactElement,
  type Ref,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { SectionList, type SectionListProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNetworkState } from '@/core/networkState';
import { Text } from '@/design-system/components/Text';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useHorizontalLayoutPadding, useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';
import type { Spacing } from '@/design-system/theme/tokens';
import { RefreshControl } from '@/platform/RefreshControl';
import { renderComponent } from '../content/renderComponent';
import {
  renderItemSeparator,
  renderScreenContent,
  renderScreenHeader,
  renderSectionFooter,
  renderSectionHeaderSeparator,
} from '../content/renderScreenContent';
import type { ContentItem, ScreenContent, ScreenSection } from '../content/types';
import { useSearchScreenContent } from '../content/useSearchScreenContent';
import { LargeTitle } from '../navigation/LargeTitle';
import { IsAboveTabBar } from '../navigation/tabBarHeight';
import { hasFooter, StickyFooter, usePlacedFooter } from './StickyFooter';
import { type ScrollingList, useScrollByKeyboard } from './useScrollByKeyboard';

export type ContentListHandle = SectionList<ContentItem, ScreenSection<ContentItem>>;
type ListProps = SectionListProps<ContentItem, ScreenSection<ContentItem>>;

/** What every layout passes on to its list unchanged. */
export interface ContentListOptions
  extends Pick<ListProps, 'onScroll' | 'onEndReached' | 'onEndReachedThreshold'> {
  ref?: Ref<ContentListHandle>;
  content: ScreenContent;
  /** Called by a pull to refresh. Without any, the list can't be pulled. */
  refreshHandlers?: (() => unknown)[];
  /** At the end of the list, and at the bottom where the content is shorter. */
  listFooter?: ContentItem;
  stickySectionHeadersEnabled?: boolean;
  /** Stays in view below the list. */
  stickyFooter?: ContentItem;
}

interface ContentListProps extends ContentListOptions {
  contentStyle?: ViewStyle;
  header?: ReactElement;
  listFooterPadding: Spacing;
  /** Between the large title and the content. */
  titleGap?: number;
  refreshOffset?: number;
  /** A list that an animation can follow. */
  List?: ComponentType<ListProps & { ref?: Ref<ContentListHandle> }>;
}

function useRefresh(handlers: (() => unknown)[] = []) {
  const [refreshing, setRefreshing] = useState(false);
  const { isConnected } = useNetworkState();
  const onRefresh = () => {
    setRefreshing(true);
    // A handler that throws at once doesn't keep the others from starting.
    Promise.allSettled(handlers.map(async (handler) => handler())).then(() => setRefreshing(false));
  };
  // Offline, requests wait for the network. The banner says so, and a spinner would promise an answer.
  return { refreshing: refreshing && isConnected, onRefresh };
}

/** Without it the list throws when it is asked to scroll to a row that isn't laid out yet. */
const ignoreFailedScroll = () => {};

/** The scrolling list of sections that all layouts share. */
export function ContentList(props: ContentListProps) {
  const { ref, content, refreshHandlers, listFooter, contentStyle, refreshOffset = 0 } = props;
  const { List = SectionList, listFooterPadding, stickySectionHeadersEnabled = false } = props;
  const { colors, spacing } = useKvadra().theme;
  const { left, bottom } = useSafeAreaInsets();
  const phoneButtons = use(IsAboveTabBar) ? 0 : bottom;
  const width = useSafeLayoutWidth();
  const rowStyle = { width, paddingHorizontal: useHorizontalLayoutPadding() };
  const [{ results }] = useSearchScreenContent(content);
  const refresh = useRefresh(refreshHandlers);
  const list = useRef<ContentListHandle>(null);
  useImperativeHandle(ref, () => list.current as ContentListHandle);
  useScrollByKeyboard(list as ScrollingList);
  const { sticky, atEnd } = usePlacedFooter(props.stickyFooter);
  const footer = [listFooter, atEnd].filter((item) => item !== undefined);
  return (
    <>
      <List
        ref={list}
        sections={results.content}
        renderItem={renderScreenContent(rowStyle)}
        renderSectionHeader={renderScreenHeader}
        SectionSeparatorComponent={renderSectionHeaderSeparator}
        ItemSeparatorComponent={renderItemSeparator}
        renderSectionFooter={renderSectionFooter}
        // A page with a large picture may have no rows.
        ListEmptyComponent={props.header ? undefined : <Text>Empty content</Text>}
        ListHeaderComponent={
          props.header ?? (
            <View style={[rowStyle, { paddingBottom: props.titleGap }]}>
              <LargeTitle />
            </View>
          )
        }
        ListFooterComponent={
          footer.length ? (
            <View style={[rowStyle, { gap: spacing.M }]}>{footer.map(renderComponent)}</View>
          ) : undefined
        }
        ListFooterComponentStyle={
          footer.length > 0 && {
            flexGrow: 1,
            justifyContent: 'flex-end',
            paddingBottom: spacing[listFooterPadding],
          }
        }
        stickySectionHeadersEnabled={stickySectionHeadersEnabled}
        initialNumToRender={10}
        maxToRenderPerBatch={4}
        windowSize={10}
        onScrollToIndexFailed={ignoreFailedScroll}
        refreshControl={
          refreshHandlers?.length ? (
            <RefreshControl
              {...refresh}
              progressViewOffset={refreshOffset}
              tintColor={colors['fg-neutral-tertiary']}
              colors={[colors['fg-neutral-tertiary']]}
            />
          ) : undefined
        }
        onScroll={props.onScroll}
        onEndReached={props.onEndReached}
        onEndReachedThreshold={props.onEndReachedThreshold}
        scrollEventThrottle={16}
        alwaysBounceVertical
        overScrollMode="always"
        scrollToOverflowEnabled
        // Else the first tap on a row or button would only close a phone's keyboard.
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentInsetAdjustmentBehavior="automatic"
        contentContainerStyle={[
          { width, marginLeft: left, paddingBottom: hasFooter(sticky) ? 0 : phoneButtons },
          footer.length > 0 && { flexGrow: 1 },
          contentStyle,
        ]}
      />
      {/* Not over the list: Android scrolls a focused field just into the list, where the footer would cover it. */}
      <StickyFooter item={sticky} rowStyle={{ ...rowStyle, marginLeft: left }} phoneButtons={phoneButtons} />
    </>
  );
}
