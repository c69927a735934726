import { type Elements, View, type ViewProps } from '../elements/View';
import { useKvadra } from '../theme/KvadraProvider';
import { SkeletonLoading } from './SkeletonLoading';
import { LoadingTitleTaglinesText, TitleTaglinesText } from './TitleTaglinesText';
import { LoadingTitleText, TitleText } from './TitleText';

export interface IllustratedColumnProps extends Omit<ViewProps, 'children' | 'style'> {
  title: string;
  /** One line each. */
  tagline?: string[];
}

interface ColumnProps extends Omit<ViewProps, 'children' | 'style'> {
  illustration: Elements;
  children: Elements;
}

function Column({ illustration, children, ...rest }: ColumnProps) {
  const { spacing } = useKvadra().theme;
  return (
    <View {...rest} style={{ alignItems: 'flex-start' }}>
      <View style={{ paddingBottom: spacing.S }}>{illustration}</View>
      <View style={{ flexDirection: 'row', alignItems: 'flex-start', maxWidth: '100%' }}>{children}</View>
    </View>
  );
}

/** An illustration above a text, for cards that stand side by side. */
export const IllustratedLayoutVertical = (props: IllustratedColumnProps & { children: Elements }) => {
  const { title, tagline, children, ...rest } = props;
  return (
    <Column {...rest} illustration={children}>
      {tagline ? <TitleTaglinesText title={title} taglines={tagline} /> : <TitleText title={title} />}
    </Column>
  );
};

export const LoadingIllustratedLayoutVertical = (props: Partial<IllustratedColumnProps>) => (
  <Column illustration={<SkeletonLoading type="circle" size="M" />}>
    {props.tagline ? <LoadingTitleTaglinesText taglines={props.tagline} /> : <LoadingTitleText />}
  </Column>
);
