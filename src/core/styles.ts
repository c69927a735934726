import type { ImageStyle, ViewStyle } from 'react-native';

/** Declare what a style record is for. */
export const viewStyle = (style: ViewStyle): ViewStyle => style;
export const imageStyle = (style: ImageStyle): ImageStyle => style;
