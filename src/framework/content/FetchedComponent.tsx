import { useEffect, useState } from 'react';
import { captureException } from '@/access/captureException';
import type { Component, Kind } from './kind';

type Load = NonNullable<Kind<object>['load']>;

const fetched = new Map<Load, Component<object>>();

/** Draws a component once its code has come. `React.lazy` would hold it back for 300 ms. */
export function FetchedComponent({ load, props }: { load: Load; props: object }) {
  const [Content, setContent] = useState(() => fetched.get(load));
  useEffect(() => {
    if (fetched.has(load)) return;
    let isShown = true;
    load().then((component) => {
      fetched.set(load, component);
      if (isShown) setContent(() => component);
    }, captureException);
    return () => {
      isShown = false;
    };
  }, [load]);
  return Content ? <Content {...props} /> : null;
}
