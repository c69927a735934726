import { setWasmUrl } from '@lottiefiles/dotlottie-react';
import player from '@lottiefiles/dotlottie-web/dotlottie-player.wasm';
import PlatformLottieView, { type LottieViewProps } from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import { useReduceMotion } from '../theme/system';
import { addressOf } from './pictureSource';

// Otherwise the player would fetch its code from a third party's server.
setWasmUrl(addressOf(player) ?? '');

export function LottieView(props: LottieViewProps) {
  const reduceMotion = useReduceMotion();
  return (
    <PlatformLottieView
      {...props}
      autoPlay={props.autoPlay && !reduceMotion}
      webStyle={{ ...(StyleSheet.flatten(props.style) as object), ...props.webStyle }}
    />
  );
}

/** A browser's player takes no animated values. */
export const ReanimatedLottieView = LottieView;
