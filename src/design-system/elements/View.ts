import type { FC, ReactElement, Ref } from 'react';
import { View as NativeView, type ViewProps as NativeViewProps } from 'react-native';

/** What a box may hold. Bare text in a box shows in a browser and vanishes on a phone, so it doesn't compile. */
export type Elements = ReactElement | false | null | undefined | readonly Elements[];

export type ViewProps = Omit<NativeViewProps, 'children'> & { children?: Elements; ref?: Ref<NativeView> };

export const View: FC<ViewProps> = NativeView as never;
/** The element behind a `View`, for refs. */
export type ViewElement = NativeView;
