import type { FC, Ref } from 'react';
import { type ScrollViewProps as NativeProps, ScrollView as NativeScrollView } from 'react-native';
import type { Elements } from './View';

export type ScrollViewProps = Omit<NativeProps, 'children'> & {
  children?: Elements;
  ref?: Ref<NativeScrollView>;
};

export const ScrollView: FC<ScrollViewProps> = NativeScrollView as never;
/** The element behind a `ScrollView`, for refs. */
export type ScrollViewElement = NativeScrollView;
