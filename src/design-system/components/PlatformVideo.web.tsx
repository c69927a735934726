import { useEffect, useRef } from 'react';
import { View } from '../elements/View';
import { addressOf } from './pictureSource';
import { type PlatformVideoProps, reportShape } from './videoSettings';

async function play(film: HTMLVideoElement) {
  try {
    await film.play();
  } catch {
    // Hidden again before it began, or refused by the browser: the first frame stands.
  }
}

/** A plain <video>: in a browser, the phone's player doesn't report the film's size. */
export function PlatformVideo(props: PlatformVideoProps) {
  const { source, isPlaying, contentFit, style } = props;
  const film = useRef<HTMLVideoElement>(null);
  const address = addressOf(source) || undefined;
  useEffect(() => {
    if (!film.current || !address) return;
    if (isPlaying) {
      play(film.current);
    } else {
      film.current.pause();
      film.current.currentTime = 0;
    }
  }, [isPlaying, address]);
  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <video
        ref={film}
        src={address}
        aria-hidden
        muted
        loop
        playsInline
        preload="auto"
        onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight } }) =>
          reportShape(props, { width: videoWidth, height: videoHeight })
        }
        style={{ width: '100%', height: '100%', objectFit: contentFit }}
      />
    </View>
  );
}
