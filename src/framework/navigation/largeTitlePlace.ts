import { type ValueHolder, valueHolder } from '@/core/ValueHolder';

const places = new Map<string, ValueHolder<HTMLElement | null>>();

/** Where in a screen's scrolling content its large title belongs, by the key of its route. */
export function largeTitlePlace(routeKey: string): ValueHolder<HTMLElement | null> {
  const place = places.get(routeKey) ?? valueHolder<HTMLElement | null>(null);
  places.set(routeKey, place);
  return place;
}
