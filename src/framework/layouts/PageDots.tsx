import { type LayoutRectangle, useWindowDimensions } from 'react-native';
import { AnimatedView } from '@/design-system/elements/AnimatedView';
import { Pressable } from '@/design-system/elements/Pressable';
import { View } from '@/design-system/elements/View';
import { UIIcon } from '@/design-system/icons';
import { useKvadra } from '@/design-system/theme/KvadraProvider';
import { useSafeLayoutWidth } from '@/design-system/theme/layoutWidths';

export interface PageDotsProps {
  pageCount: number;
  /** Counted from 0. */
  currentPage: number;
  onPressPage: (page: number) => void;
  /** Arrows that show where there are more pages; they take no presses. */
  showPageArrows?: boolean;
  pageDotPositionKey?: string;
  /** Frame of the block with that key: the dots stand under it. */
  itemMeasurements?: LayoutRectangle;
}

export function PageDots(props: PageDotsProps) {
  const { pageCount, currentPage, onPressPage, showPageArrows = false } = props;
  const { spacing, colors } = useKvadra().theme;
  const hasArrows = showPageArrows && pageCount > 1;
  const place = usePlace(props);
  return (
    <AnimatedView
      glides
      aria-hidden
      style={[{ flexDirection: 'row', justifyContent: 'center', alignItems: 'center' }, place]}
    >
      {hasArrows && <Arrow name="LeftIcon" isShown={currentPage > 0} />}
      {Array.from({ length: pageCount }, (_, page) => page).map((page) => (
        // High enough for a finger, but no wider than its dot: it would take its neighbour's presses.
        <Pressable
          key={page}
          accessible={false}
          tabIndex={-1}
          feedback="fade"
          onPress={() => onPressPage(page)}
          style={{ overflow: 'hidden', paddingHorizontal: spacing['2XS'], paddingVertical: touchMargin }}
        >
          <View
            style={{
              width: spacing.S,
              height: spacing.S,
              borderRadius: spacing.S / 2,
              backgroundColor:
                colors[page === currentPage ? 'bg-interactive-primary' : 'bg-interactive-secondary'],
            }}
          />
        </Pressable>
      ))}
      {hasArrows && <Arrow name="RightIcon" isShown={currentPage < pageCount - 1} />}
    </AnimatedView>
  );
}

const touchMargin = 14;

function Arrow({ name, isShown }: { name: 'LeftIcon' | 'RightIcon'; isShown: boolean }) {
  const { spacing, colors } = useKvadra().theme;
  const side = 2 * spacing.S;
  return (
    <View style={{ width: side, height: side, marginHorizontal: spacing.S }}>
      {isShown && <UIIcon name={name} size="S" fill={colors['fg-accent-primary']} />}
    </View>
  );
}

function usePlace({ pageDotPositionKey, itemMeasurements }: PageDotsProps) {
  const { spacing } = useKvadra().theme;
  const { width } = useWindowDimensions();
  const safeWidth = useSafeLayoutWidth();
  if (!pageDotPositionKey || !itemMeasurements) {
    return { marginTop: spacing.M - touchMargin, paddingBottom: spacing.XS, marginBottom: -touchMargin };
  }
  return {
    position: 'absolute',
    top: itemMeasurements.height + spacing.M,
    left: width / 2 - itemMeasurements.width / 2 - (width - safeWidth) / 2,
    width: itemMeasurements.width,
    height: 40,
    paddingBottom: spacing.XS,
  } as const;
}
