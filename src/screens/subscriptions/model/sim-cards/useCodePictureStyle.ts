import { useWindowDimensions } from 'react-native';

/** The style of an eSIM's QR code. It can only be scanned when all of it is visible, also on a phone in landscape. */
export function useCodePictureStyle() {
  const { height } = useWindowDimensions();
  const width = Math.min(350, height / 2);
  return { width, maxWidth: '100%', aspectRatio: 1, alignSelf: 'center' } as const;
}
