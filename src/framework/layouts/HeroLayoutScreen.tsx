import { useEffect } from 'react';
import { SectionList, useWindowDimensions } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/design-system/components/Image';
import { addressOf, type PictureSource, withAnyFormat } from '@/design-system/components/pictureSource';
import type { WarningBannerProps } from '@/design-system/components/WarningBanner';
import { Pressable } from '@/design-system/elements/Pressable';
import { View } from '@/design-system/elements/View';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { ContentList, type ContentListOptions } from './ContentList';
import { StickyBanner } from './StickyBanner';

type Options = Omit<ContentListOptions, 'onScroll' | 'onEndReached' | 'onEndReachedThreshold'>;

export interface HeroLayoutScreenProps extends Options {
  headerImage: PictureSource;
  /** Cut to half the window's height. */
  headerImageHeight: number;
  onPress?: () => void;
  /** Tells screen readers what a press on the image opens. */
  pressLabel?: string;
  stickyBanner?: WarningBannerProps;
}

const AnimatedList = Animated.createAnimatedComponent(SectionList) as unknown as typeof SectionList;

/** An image across the top that shrinks and fades while the content scrolls up under it. */
export function HeroLayoutScreen(props: HeroLayoutScreenProps) {
  const { headerImage, headerImageHeight, onPress, pressLabel, stickyBanner, ...list } = props;
  const { colors, spacing } = useKvadra().theme;
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const fullHeight = Math.min(headerImageHeight, window.height / 2);

  const full = useSharedValue(fullHeight);
  const scrolled = useSharedValue(0);
  const dimmed = useSharedValue(1);
  useEffect(() => full.set(fullHeight), [full, fullHeight]);
  const onScroll = useAnimatedScrollHandler(
    ({ contentOffset, layoutMeasurement }) => {
      // The same check as in `whileInSight`, which can't wrap an animation's handler.
      if (layoutMeasurement.width > 0) scrolled.set(contentOffset.y);
    },
    [scrolled],
  );
  const imageStyle = useAnimatedStyle(() => {
    const height = Math.max(full.get() - scrolled.get(), 0);
    return { height, opacity: Math.min(height / full.get(), 1) * dimmed.get() };
  }, [full, scrolled, dimmed]);

  const place = { height: fullHeight, marginBottom: spacing.L };
  return (
    <View style={{ flex: 1, backgroundColor: colors['bg-neutral-primary'] }}>
      <ContentList
        {...list}
        List={AnimatedList}
        onScroll={onScroll}
        listFooterPadding="M"
        // Lies under the image and scrolls with its lower edge, so that the image takes presses and the list drags.
        header={
          onPress ? (
            <Pressable
              role="link"
              aria-label={pressLabel}
              feedback="none"
              onPress={onPress}
              onPressIn={() => dimmed.set(0.5)}
              onPressOut={() => dimmed.set(1)}
              style={place}
            />
          ) : (
            <View style={place} />
          )
        }
      />
      <View
        style={{
          position: 'absolute',
          top: 0,
          left: 0,
          right: 0,
          pointerEvents: 'none',
          backgroundColor: colors['bg-neutral-primary'],
        }}
      >
        {/* The picture doesn't shrink: with each new size, a phone would load it and fade it in anew. */}
        <Animated.View style={[{ justifyContent: 'center', overflow: 'hidden' }, imageStyle]}>
          <Image
            source={withAnyFormat(addressOf(headerImage) ?? headerImage)}
            contentFit="cover"
            imageStyle={{ width: '100%', height: '100%', minHeight: fullHeight }}
            placeholder={{ uiIcon: 'CameraIcon', size: 'M' }}
          />
        </Animated.View>
      </View>
      <StickyBanner banner={stickyBanner} top={top} />
    </View>
  );
}
