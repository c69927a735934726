import { Pressable } from '../elements/Pressable';
import type { PressableProps } from '../elements/press';
import { type Elements, View, type ViewProps } from '../elements/View';
import { UIIcon, type UIIconName } from '../icons';
import { useKvadra } from '../theme/KvadraProvider';
import type { Color } from '../theme/tokens';
import { SkeletonLoading } from './SkeletonLoading';
import { StatusTag, type StatusTagProps } from './StatusTag';
import { LoadingTitleTaglineText, TitleTaglineText } from './TitleTaglineText';
import { LoadingTitleText, TitleText } from './TitleText';

export interface IllustratedRowProps extends Omit<PressableProps, 'children' | 'style'> {
  /** The side on which the illustration stands. */
  variant?: 'left' | 'right';
  title?: string;
  tagline?: string;
  status?: StatusTagProps;
  isInteractive?: boolean;
  interactiveIcon?: UIIconName;
  interactiveIconFill?: Color;
}

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' } as const;

/** A row of an illustration and a text; `CircleIcon`, `FlagIcon` and the like say what the illustration is. */
export function IllustratedLayout(props: IllustratedRowProps & { children: Elements }) {
  const { variant = 'left', title, tagline, status, isInteractive, children, ...rest } = props;
  const { interactiveIcon = 'ChevronRightIcon', interactiveIconFill, ...pressable } = rest;
  const { colors, spacing } = useKvadra().theme;
  const marginRight = spacing.S;
  return (
    <Pressable feedback="fade" {...pressable} style={row}>
      {variant === 'left' && (
        <View style={{ marginRight, alignSelf: title && tagline ? 'flex-start' : 'center' }}>{children}</View>
      )}
      <View style={{ flex: 1, gap: spacing.S, overflow: 'hidden' }}>
        {tagline ? <TitleTaglineText title={title} tagline={tagline} /> : <TitleText title={title} />}
        {status && <StatusTag {...status} />}
      </View>
      <View style={{ marginLeft: spacing.S }}>
        {isInteractive && variant !== 'right' && (
          <UIIcon
            name={interactiveIcon}
            size="M"
            fill={interactiveIconFill ?? colors['fg-interactive-primary']}
          />
        )}
      </View>
      {variant === 'right' && <View style={{ marginRight }}>{children}</View>}
    </Pressable>
  );
}

export interface LoadingIllustratedLayoutProps extends Omit<ViewProps, 'children' | 'style'> {
  title?: string;
  tagline?: string;
}

export function LoadingIllustratedLayout({ title, tagline, ...rest }: LoadingIllustratedLayoutProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View {...rest} style={row}>
      <View style={{ marginRight: spacing.S }}>
        <SkeletonLoading type="circle" size="S" />
      </View>
      {tagline ? <LoadingTitleTaglineText title={title} tagline={tagline} /> : <LoadingTitleText />}
    </View>
  );
}
