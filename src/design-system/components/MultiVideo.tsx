import { View } from '../elements/View';
import { withKeys } from '../elements/withKeys';
import { Video, type VideoProps } from './Video';

export interface MultiVideoProps extends Omit<VideoProps, 'source' | 'visible'> {
  sources: VideoProps['source'][];
  /** An index outside `sources` shows no film. */
  activeIndex: number;
}

/** Films in one place, all of them loaded, of which one shows. The first gives the height. */
export const MultiVideo = ({ sources, activeIndex, ...video }: MultiVideoProps) => (
  <View style={{ width: '100%', overflow: 'hidden' }}>
    {withKeys(sources).map(({ key, item }, index) => (
      <View
        key={key}
        style={[
          { width: '100%' },
          index > 0 && { position: 'absolute', top: 0, left: 0 },
          // A hidden film may lie over the button of the one that shows.
          index !== activeIndex && { pointerEvents: 'none' },
        ]}
      >
        <Video {...video} source={item} visible={index === activeIndex} />
      </View>
    ))}
  </View>
);
