import { type ReactElement, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Boundary } from '@/core/Boundary';
import { CardTitle } from '@/design-system/components/CardTitle';
import { ContentSeparator } from '@/design-system/components/ContentSeparator';
import { TitleTextLarge } from '@/design-system/components/TitleTextLarge';
import { AnimatedView } from '@/design-system/elements/AnimatedView';
import { View } from '@/design-system/elements/View';
import { useHorizontalLayoutPadding } from '@/design-system/theme/layoutWidths';
import { renderComponent, renderLoadingComponent } from './renderComponent';
import type { ContentItem, ScreenSection } from './types';

const fadesIn = 3;

const fadeIn = (index: number) => ({ from: { opacity: 0 }, to: { opacity: 1 }, ms: 200, delay: index * 50 });

const drawItem = (item: ContentItem, section: ScreenSection<ContentItem>) =>
  section.isLoading !== undefined && (item.props?.isLoading ?? section.isLoading)
    ? renderLoadingComponent(item)
    : renderComponent(item);

const drawRow = (item: ContentItem, section: ScreenSection<ContentItem>) => (
  <CardTitle value={section.title}>
    {section.mayHoldFaults ? (
      <Boundary renderFailure={() => null}>{drawItem(item, section)}</Boundary>
    ) : (
      drawItem(item, section)
    )}
  </CardTitle>
);

const spansWindow = (item: ContentItem) =>
  item.type === 'carousel' ||
  item.type === 'subCarousel' ||
  (item.type === 'stack' && item.props.fullWidthCanvas);

/** A tooltip measures what it points at, which an animation would move. */
const mustNotMove = (item: ContentItem) =>
  item.type === 'quickActionGroup' || Boolean(item.props && 'tooltip' in item.props && item.props.tooltip);

interface FadingRowProps {
  index: number;
  style: StyleProp<ViewStyle>;
  children: ReactElement | null;
}

function FadingRow({ index, style, children }: FadingRowProps) {
  // Only new rows fade in, not one that moves up because another has gone.
  const [animation] = useState(() => (index < fadesIn ? fadeIn(index) : undefined));
  return (
    <AnimatedView glides animation={animation} style={style}>
      {children}
    </AnimatedView>
  );
}

/** Gives the function that draws a row of a section list. */
export const renderScreenContent =
  (rowStyle: StyleProp<ViewStyle>) =>
  ({ item, index, section }: { item: ContentItem; index: number; section: ScreenSection<ContentItem> }) => {
    const style = spansWindow(item) ? undefined : rowStyle;
    if (mustNotMove(item)) return <View style={style}>{drawRow(item, section)}</View>;
    return (
      <FadingRow key={item.key && `${item.key}_animator`} index={index} style={style}>
        {drawRow(item, section)}
      </FadingRow>
    );
  };

function SectionTitle({ title }: { title?: string }) {
  return (
    <AnimatedView glides style={{ paddingHorizontal: useHorizontalLayoutPadding() }}>
      <TitleTextLarge title={title} />
    </AnimatedView>
  );
}

export const renderScreenHeader = ({ section }: { section: ScreenSection<ContentItem> }) =>
  section.type === 'title' ? <SectionTitle title={section.title} /> : null;

/** The gap under a title; the list also asks for one at the end of each section, where there is none. */
export const renderSectionHeaderSeparator = (props: {
  section: ScreenSection<ContentItem>;
  trailingItem?: ContentItem;
}) => (props.section.type === 'title' && props.trailingItem ? <ContentSeparator size="S" /> : null);

/** The lower row's `separatorSize` wins over the upper row's. */
export function renderItemSeparator(rows: { leadingItem?: ContentItem; trailingItem?: ContentItem }) {
  const { leadingItem, trailingItem } = rows;
  const usual = trailingItem?.type === 'canvasButtonDynamic' ? 'L' : 'M';
  const size = trailingItem?.props?.separatorSize ?? leadingItem?.props?.separatorSize ?? usual;
  return <ContentSeparator size={size} />;
}

export const renderSectionFooter = () => <ContentSeparator size="2XL" />;
