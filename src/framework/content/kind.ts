import type { ReactNode } from 'react';

export type Component<Props> = (props: Props) => ReactNode;

export interface Kind<Props> {
  component: Component<Props>;
  /** Stands in while the item's data loads. Without one, the component is drawn then too. */
  twin?: Component<never>;
  /** What the twin gets where the item's own props don't suit it. */
  twinProps?: (props: Props) => object;
  /** Fetches the component when it is first drawn. */
  load?: () => Promise<Component<Props>>;
}

/** One kind of content item: the component and its loading twin. */
export function kind<Props extends object>(
  component: Component<Props>,
  twin?: Component<NoInfer<Props>>,
): Kind<Props>;
export function kind<Props extends object, TwinProps extends object>(
  component: Component<Props>,
  twin: Component<TwinProps>,
  twinProps: (props: NoInfer<Props>) => TwinProps,
): Kind<Props>;
export function kind<Props extends object>(
  component: Component<Props>,
  twin?: Component<never>,
  twinProps?: (props: Props) => object,
): Kind<Props> {
  return { component, twin, twinProps };
}

/** A kind whose code is too heavy for the start: `heavyKind(() => import('…/X').then((file) => file.X))`. */
export const heavyKind = <Props extends object>(load: () => Promise<Component<Props>>): Kind<Props> => ({
  component: () => null,
  load,
});
