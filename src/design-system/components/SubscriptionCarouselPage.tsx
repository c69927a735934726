import { useWindowDimensions, type ViewStyle } from 'react-native';
import { type Elements, View } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { useGlobalPadding, useScreenHorizontalPadding } from '../theme/layoutWidths';
import { DisplayItem, type DisplayItemProps, LoadingDisplayItem } from './DisplayItem';
import { ErrorItem, type ErrorItemProps } from './ErrorItem';
import { PressableWrapper } from './PressableWrapper';
import { LoadingQuickActionGroup, type QuickAction, QuickActionGroup } from './QuickActionGroup';
import { SkeletonLoading } from './SkeletonLoading';
import { pageDotsHeight } from './SubscriptionCarouselPageDots';
import { TitleTagline, type TitleTaglineProps } from './TitleTagline';
import { LoadingTitleTaglineText } from './TitleTaglineText';

export interface SubscriptionCarouselItem {
  key: string;
  displayItem?: DisplayItemProps;
  quickActions?: QuickAction[];
  /** Opens the subscription. */
  slot?: Omit<TitleTaglineProps, 'isInteractive'> & { onPress?: () => void };
  /** Names the display block. */
  accessibilityLabel?: string;
}

interface SubscriptionCarouselPageProps {
  item: SubscriptionCarouselItem;
  isLoading: boolean;
  error?: ErrorItemProps;
  /** Height of the highest display block: with it, all pages stand level. */
  displayHeight: number;
  onDisplayHeight: (height: number) => void;
}

const snaps = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

export function SubscriptionCarouselPage(props: SubscriptionCarouselPageProps) {
  const { item, isLoading, error, displayHeight, onDisplayHeight } = props;
  const { colors } = useKvadra().theme;
  const { width } = useWindowDimensions();
  const paddingHorizontal = useScreenHorizontalPadding();
  const globalPadding = useGlobalPadding();
  const form = error ? errorForm(item, error) : isLoading ? loadingForm(item) : normalForm(item);
  return (
    <View style={[snaps, { width, paddingHorizontal }]}>
      <View style={{ minHeight: displayHeight, marginBottom: pageDotsHeight }}>
        <View onLayout={({ nativeEvent }) => onDisplayHeight(nativeEvent.layout.height)}>{form.display}</View>
      </View>
      {form.actions}
      {form.slot && (
        <PressableWrapper
          {...(!isLoading && !error && pressOf(item))}
          style={{
            marginTop: 'auto',
            padding: globalPadding,
            borderTopWidth: 0.5,
            borderColor: colors['border-neutral-primary'],
          }}
        >
          {form.slot}
        </PressableWrapper>
      )}
    </View>
  );
}

const pressOf = ({ slot }: SubscriptionCarouselItem) => ({
  onPress: slot?.onPress && (() => slot.onPress?.()),
  'aria-label': slot?.accessibilityLabel,
});

type Form = Record<'display' | 'actions' | 'slot', Elements>;

function normalForm({ displayItem, quickActions, slot, accessibilityLabel }: SubscriptionCarouselItem): Form {
  const { onPress, accessibilityLabel: _, ...title } = slot ?? { title: '' };
  return {
    display: displayItem && (
      <DisplayItem
        {...displayItem}
        accessibilityLabel={accessibilityLabel ?? displayItem.accessibilityLabel}
      />
    ),
    actions: quickActions && <QuickActionGroup content={quickActions} />,
    slot: slot && <TitleTagline {...title} isInteractive={Boolean(onPress)} />,
  };
}

const loadingForm = (
  { displayItem, quickActions, slot }: SubscriptionCarouselItem,
  { disableAnimation = false } = {},
): Form => ({
  display: displayItem && <LoadingDisplayItem {...displayItem} />,
  actions: quickActions && (
    <LoadingQuickActionGroup content={quickActions} disableAnimation={disableAnimation} />
  ),
  slot: slot && <LoadingTitleTaglineText disableAnimation={disableAnimation} />,
});

const errorForm = (item: SubscriptionCarouselItem, error: ErrorItemProps): Form => ({
  ...loadingForm(item, { disableAnimation: true }),
  display: <ErrorDisplay {...error} />,
});

function ErrorDisplay(error: ErrorItemProps) {
  const { spacing } = useKvadra().theme;
  return (
    <>
      <View style={{ paddingBottom: spacing.M }}>
        <ErrorItem {...error} />
      </View>
      <SkeletonLoading type="rectangle" size="2XS" alignment="center" disableAnimation />
    </>
  );
}
