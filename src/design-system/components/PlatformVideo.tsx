import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { type PlatformVideoProps, reportShape } from './videoSettings';

export function PlatformVideo(props: PlatformVideoProps) {
  const { source, isPlaying, contentFit, style } = props;
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    // There is no volume control, and sound would stop the user's music.
    created.muted = true;
    // Else the phone never locks itself while the page is open.
    created.keepScreenOnWhilePlaying = false;
  });
  useEventListener(player, 'sourceLoad', ({ availableVideoTracks }) =>
    reportShape(props, availableVideoTracks[0]?.size),
  );
  useEffect(() => {
    if (isPlaying) return player.play();
    player.pause();
    player.currentTime = 0;
  }, [isPlaying, player]);
  return <VideoView player={player} nativeControls={false} contentFit={contentFit} style={style} />;
}
