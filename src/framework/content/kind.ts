import type { ReactNode } from 'react';

export type Component<Props> = (props: Props) => ReactNode;

export interface Kind<Props> {
  component: Component<Props>;
  /** Stands in while the item's data loads. Without one, the component is drawn then too. */
  skeleton?: Component<never>;
  /** What the skeleton gets where the item's own props don't suit it. */
  skeletonProps?: (props: Props) => object;
  /** Fetches the component when it is first drawn. */
  load?: () => Promise<Component<Props>>;
}

/** One kind of content item: the component and its skeleton. */
export function kind<Props extends object>(
  component: Component<Props>,
  skeleton?: Component<NoInfer<Props>>,
): Kind<Props>;
export function kind<Props extends object, SkeletonProps extends object>(
  component: Component<Props>,
  skeleton: Component<SkeletonProps>,
  skeletonProps: (props: NoInfer<Props>) => SkeletonProps,
): Kind<Props>;
export function kind<Props extends object>(
  component: Component<Props>,
  skeleton?: Component<never>,
  skeletonProps?: (props: Props) => object,
): Kind<Props> {
  return { component, skeleton, skeletonProps };
}

/** A kind whose code is too heavy for the start: `heavyKind(() => import('…/X').then((file) => file.X))`. */
export const heavyKind = <Props extends object>(load: () => Promise<Component<Props>>): Kind<Props> => ({
  component: () => null,
  load,
});
