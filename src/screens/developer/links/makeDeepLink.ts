import { deepLinkPrefix } from '@/framework/navigation/linkPaths';

export interface LinkParameter {
  name: string;
  place: 'path' | 'query';
}

/** The parameters in the path, then the rest of `names` as query parameters. */
export function listParameters(path: string, names: readonly string[]): LinkParameter[] {
  const inPath = [...path.matchAll(/:(\w+)/g)].map(([, name = '']) => name);
  return [
    ...inPath.map((name) => ({ name, place: 'path' as const })),
    ...names.filter((name) => !inPath.includes(name)).map((name) => ({ name, place: 'query' as const })),
  ];
}

/** The app's own link to a route. Parameters without a value are left out. */
export function makeDeepLink(
  path: string,
  parameters: readonly LinkParameter[],
  values: Readonly<Record<string, string | undefined>>,
): string {
  let link = `${deepLinkPrefix}${path}`;
  const pairs: string[] = [];
  for (const { name, place } of parameters) {
    const value = values[name];
    if (!value) continue;
    if (place === 'path') link = link.replace(`:${name}`, () => encodeURIComponent(value));
    else pairs.push(`${name}=${encodeURIComponent(value)}`);
  }
  return pairs.length ? `${link}?${pairs.join('&')}` : link;
}
