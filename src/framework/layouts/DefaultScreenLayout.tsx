import { useState } from 'react';
import { Modal, type ModalProps } from '@/design-system/components/Modal';
import type { WarningBannerProps } from '@/design-system/components/WarningBanner';
import { View } from '@/design-system/elements/View';
import { whileInSight } from '@/design-system/elements/whileInSight';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import type { ColorToken } from '@/design-system/theme/tokens';
import { ContentList, type ContentListOptions } from './ContentList';
import { StickyBanner } from './StickyBanner';

export interface DefaultScreenLayoutProps extends ContentListOptions {
  topMargin?: 'large' | 'none' | 'default';
  /** Colours the uppermost part of the list's background. */
  topBackground?: { color: ColorToken; height: number };
  stickyBanner?: WarningBannerProps;
  modal?: ModalProps;
}

export function DefaultScreenLayout(props: DefaultScreenLayoutProps) {
  const { topMargin = 'default', topBackground, stickyBanner, modal, ...list } = props;
  const { colors, spacing } = useKvadra().theme;
  const [measuredBanner, setMeasuredBanner] = useState(0);
  const bannerHeight = stickyBanner ? measuredBanner : 0;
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
        refreshOffset={bannerHeight}
        contentStyle={{
          backgroundColor: colors['bg-neutral-primary'],
          // Android scrolls by the content's height, which leaves out a margin: the last rows would stay out of reach.
          paddingTop: spacing[topMargin === 'none' ? 'None' : 'L'] + bannerHeight,
        }}
      />
      <StickyBanner banner={stickyBanner} backgroundColor={topColor} onHeight={setMeasuredBanner} />
      {modal && <Modal {...modal} />}
    </View>
  );
}
