import { FetchedComponent } from '../content/FetchedComponent';
import { DefaultScreenLayout, type DefaultScreenLayoutProps } from './DefaultScreenLayout';
import type { HeroLayoutScreenProps } from './HeroLayoutScreen';

export type LayoutProps =
  | ({ layout: 'default' | 'largeMargin' } & DefaultScreenLayoutProps)
  | ({ layout: 'hero' } & HeroLayoutScreenProps);

/** Only two screens need it, and its animation code would slow down the app's start. */
const loadHeroLayout = () => import('./HeroLayoutScreen').then((file) => file.HeroLayoutScreen);

/**
 * Draws content in the named layout. New screens take `Screen` in `content`, which adds the offline banner; the few that
 * draw this are meant to have none.
 */
export function LayoutScreen(props: LayoutProps) {
  switch (props.layout) {
    case 'hero': {
      const { layout: _, ...rest } = props;
      return <FetchedComponent load={loadHeroLayout} props={rest} isWholeScreen />;
    }
    case 'largeMargin':
    case 'default': {
      const { layout, ...rest } = props;
      return <DefaultScreenLayout topMargin={layout === 'default' ? 'default' : 'large'} {...rest} />;
    }
    default:
      return null;
  }
}
