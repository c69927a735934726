import { useWindowDimensions } from 'react-native';

/** Of an eSIM's code. Another phone can scan it only as a whole, which must fit on a phone held sideways too. */
export function useCodePictureStyle() {
  const { height } = useWindowDimensions();
  const width = Math.min(350, height / 2);
  return { width, maxWidth: '100%', aspectRatio: 1, alignSelf: 'center' } as const;
}
