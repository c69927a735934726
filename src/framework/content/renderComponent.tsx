import { createElement, type FunctionComponent, type ReactElement } from 'react';
import { Carousel } from '../layouts/Carousel';
import { StackLayout } from '../layouts/StackLayout';
import { FetchedComponent } from './FetchedComponent';
import type { Component, Kind } from './kind';
import { kinds } from './kinds';
import type { ContentItem, DrawItem } from './types';

/** Without a component around it, so that callers can read the item's props from the element. */
const draw = (component: Component<never>, key: string, props: object) =>
  createElement(component as FunctionComponent<object>, { key, ...props });

const table: Record<string, Kind<never>> = kinds;
const kindOf = (item: ContentItem) => (Object.hasOwn(table, item.type) ? table[item.type] : undefined);

/** Draws an item as its component; nothing for "none" and for an unknown kind. */
export function renderComponent(item: ContentItem): ReactElement | null {
  switch (item.type) {
    case 'none':
      return null;
    case 'stack':
      return <StackLayout key={item.key} {...item.props} drawItem={drawItem} />;
    case 'carousel':
      return <Carousel key={item.key} {...item.props} drawItem={drawItem} />;
  }
  const kind = kindOf(item);
  if (!kind) return null;
  if (kind.load) return <FetchedComponent key={item.key} load={kind.load} props={item.props as never} />;
  return draw(kind.component, item.key, item.props);
}

/** Draws an item as its skeleton; `disableAnimation` stops the shimmer. */
export function renderLoadingComponent(item: ContentItem, disableAnimation?: boolean): ReactElement | null {
  if (item.type === 'none') return null;
  if (item.type === 'stack' || item.type === 'carousel') {
    const disableLoadingAnimation = disableAnimation || item.props.disableLoadingAnimation;
    const props = { ...item.props, isLoading: true, disableLoadingAnimation };
    return renderComponent({ ...item, props } as ContentItem);
  }
  const kind = kindOf(item);
  if (!kind?.skeleton) return renderComponent(item);
  const props = kind.skeletonProps ? kind.skeletonProps(item.props as never) : item.props;
  return draw(kind.skeleton, item.key, disableAnimation ? { ...props, disableAnimation } : props);
}

const drawItem: DrawItem = (item, isLoading, disableAnimation) =>
  (isLoading
    ? renderLoadingComponent(item, disableAnimation)
    : renderComponent(item)) as ReturnType<DrawItem>;
