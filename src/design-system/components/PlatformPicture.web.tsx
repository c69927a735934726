import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { View } from '../elements/View';
import { useReduceMotion } from '../theme/system';
import { averageColor } from './averageColor';
import { addressOf, type PictureProps } from './pictureSource';

/**
 * A plain <img>: drawings in it run no code, and unlike a fetched picture it may come from any host.
 * The browser sends its own `accept` header.
 */
export function PlatformPicture({ source, contentFit, style, blurhash, blurRadius, onError }: PictureProps) {
  // The bundler gives packaged pictures as a record with their address.
  const uri = addressOf(source);
  const [loaded, setLoaded] = useState<string>();
  const reduceMotion = useReduceMotion();
  const isLoaded = loaded === uri;
  const preview = !isLoaded && blurhash ? { backgroundColor: averageColor(blurhash) } : undefined;
  return (
    <View style={[{ overflow: 'hidden' }, style as ViewStyle, preview]}>
      <img
        key={uri}
        src={uri}
        alt=""
        draggable={false}
        loading="lazy"
        onLoad={() => setLoaded(uri)}
        onError={onError}
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          objectFit: contentFit ?? 'cover',
          filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
          opacity: isLoaded ? 1 : 0,
          transition: reduceMotion ? undefined : 'opacity 250ms ease-in-out',
        }}
      />
    </View>
  );
}
