import { useState } from 'react';
import { Modal, type ModalProps } from '@/design-system/components/Modal';
import type { WarningBannerProps } from '@/design-system/components/WarningBanner';
import { View } from '@/design-system/elements/View';
import { whileInSight } from '@/design-system/elements/whileInSight';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { ColorToken } from '@/design-system/theme/tokens';
import type { ContentItem } from '../content/types';
import { ContentList, type ContentListOptions } from './ContentList';
import { StickyBanner } from './StickyBanner';
import { hasFooter, StickyFooter, usePlacedFooter } from './StickyFooter';

export interface DefaultScreenLayoutProps extends ContentListOptions {
  topMargin?: 'large' | 'none' | 'default';
  /** Colours the uppermost part of the list's background. */
  topBackground?: { color: ColorToken; height: number };
  stickyBanner?: WarningBannerProps;
  stickyFooter?: ContentItem;
  modal?: ModalProps;
}

export function DefaultScreenLayout(props: DefaultScreenLayoutProps) {
  const { topMargin = 'default', topBackground, stickyBanner, stickyFooter, modal, ...list } = props;
  const { colors, spacing } = useKvadra().theme;
  const [measured, setMeasured] = useState({ banner: 0, footer: 0 });
  const bannerHeight = stickyBanner ? measured.banner : 0;
  const { sticky, atEnd } = usePlacedFooter(stickyFooter);
  const footerHeight = hasFooter(sticky) ? measured.footer : 0;
  const topColor = topBackground && colors[topBackground.color];
  return (
    <View style={{ flex: 1, backgroundColor: colors['bg-neutral-primary'] }}>
      {topBackground && (
        <View
          style={{
            position: 'absolute',
            top: 0,
            left: 0,
            right: 0,
            height: topBackground.height,
            backgroundColor: topColor,
          }}
        />
      )}
      <ContentList
        {...list}
        onScroll={list.onScroll && whileInSight(list.onScroll)}
        listFooterPadding="L"
        titleGap={topMargin === 'large' ? spacing['6XL'] - spacing.L : 0}
        footerAtEnd={atEnd}
        refreshOffset={bannerHeight}
        contentStyle={{
          backgroundColor: colors['bg-neutral-primary'],
          // Android scrolls by the content's height, which leaves out a margin: the last rows would stay out of reach.
          paddingTop: spacing[topMargin === 'none' ? 'None' : 'L'] + bannerHeight,
        }}
        footerHeight={footerHeight}
      />
      <StickyBanner
        banner={stickyBanner}
        backgroundColor={topColor}
        onHeight={(banner) => setMeasured((heights) => ({ ...heights, banner }))}
      />
      <StickyFooter item={sticky} onHeight={(footer) => setMeasured((heights) => ({ ...heights, footer }))} />
      {modal && <Modal {...modal} />}
    </View>
  );
}
