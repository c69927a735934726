import { useRef } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContentSeparator } from '@/design-system/components/ContentSeparator';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useHorizontalLayoutPadding, useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';
import { makeScreenContent } from '../content/makeScreenContent';
import {
  renderItemSeparator,
  renderScreenContent,
  renderScreenHeader,
  renderSectionHeaderSeparator,
} from '../content/renderScreenContent';
import type { ContentItem, ScreenSection } from '../content/types';
import { type ScrollingList, useScrollByKeyboard } from '../layouts/useScrollByKeyboard';
import { Sheet } from './Sheet';

export interface BottomSheetViewProps {
  /** Called when the sheet has closed: leaves the route. */
  onDismiss: () => void;
  content?: ScreenSection[];
  topPadding?: 'none' | 'M';
  bottomPadding?: 'none' | 'L';
}

const renderSectionFooter = () => <ContentSeparator size="M" />;

/** The sheet is named after the first title in it. */
function titleOf(content: ScreenSection<ContentItem>[]): string | undefined {
  for (const { title, data } of content) {
    if (title) return title;
    for (const { props } of data)
      if (props && 'title' in props && typeof props.title === 'string') return props.title;
  }
  return undefined;
}

function SheetList(props: SectionListProps<ContentItem, ScreenSection<ContentItem>>) {
  const list = useRef<SectionList<ContentItem, ScreenSection<ContentItem>>>(null);
  useScrollByKeyboard(list as ScrollingList);
  return <SectionList ref={list} {...props} />;
}

/** Screen content in a sheet that is as high as its rows, and scrolls where they don't fit. */
export function BottomSheetView({
  onDismiss,
  content = [],
  topPadding,
  bottomPadding,
}: BottomSheetViewProps) {
  const { colors, spacing } = useKvadra().theme;
  const insets = useSafeAreaInsets();
  const width = useSafeLayoutWidth();
  const rowStyle = { width, paddingHorizontal: useHorizontalLayoutPadding() };
  const { content: sections } = makeScreenContent(content);
  const backgroundColor = colors['bg-neutral-tertiary'];
  return (
    <Sheet label={titleOf(sections)} onDismiss={onDismiss}>
      {({ style, ...listProps }) => (
        <SheetList
          {...listProps}
          sections={sections}
          renderItem={renderScreenContent(rowStyle)}
          renderSectionHeader={renderScreenHeader}
          SectionSeparatorComponent={renderSectionHeaderSeparator}
          ItemSeparatorComponent={renderItemSeparator}
          renderSectionFooter={renderSectionFooter}
          stickySectionHeadersEnabled={false}
          initialNumToRender={30}
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          style={[{ flexGrow: 0, backgroundColor }, style]}
          contentContainerStyle={{
            width,
            marginLeft: insets.left,
            paddingTop: topPadding === 'M' ? spacing.M : 0,
            paddingBottom: (bottomPadding === 'L' ? spacing['4XL'] : 0) + insets.bottom,
          }}
        />
      )}
    </Sheet>
  );
}
