import type { OperationFacts } from '@/api-client/scheme/facts';
import { allOperations } from './operations';

interface Route {
  facts: OperationFacts;
  segments: string[];
}
interface Match {
  facts: OperationFacts;
  params: Record<string, string>;
}

const segmentsOf = (path: string) => path.split('/').filter(Boolean);
const isParameter = (segment: string | undefined) => segment?.startsWith('{') ?? false;

const shapeOf = (segments: string[]) =>
  segments.map((segment) => (isParameter(segment) ? '{}' : segment)).join('/');

/** Fixed segments go before parameters, from the left. */
function compare(a: Route, b: Route) {
  const index = a.segments.findIndex((segment, at) => isParameter(segment) !== isParameter(b.segments[at]));
  return index < 0 ? 0 : isParameter(a.segments[index]) ? 1 : -1;
}

const routes = new Map<string, Route[]>();
const keyOf = (method: string | undefined, segments: string[]) =>
  `${method} ${segments[0]} ${segments.length}`;
for (const facts of Object.values(allOperations)) {
  const segments = segmentsOf(facts.path);
  const key = keyOf(facts.method, segments);
  const siblings = routes.get(key) ?? [];
  // Both generations have some operations, under different names. The main generation comes first and is kept.
  const isDuplicate = siblings.some((sibling) => shapeOf(sibling.segments) === shapeOf(segments));
  if (!isDuplicate) routes.set(key, [...siblings, { facts, segments }].sort(compare));
}

function decodeSegment(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    // Not valid percent-encoding: the segment is taken as it is.
    return segment;
  }
}

/** Finds the operation of a path below the API's address; a slash at its end doesn't matter. */
export function findRoute(method: string | undefined, path: string): Match | undefined {
  const given = segmentsOf(path).map(decodeSegment);
  const found = routes
    .get(keyOf(method, given))
    ?.find(({ segments }) =>
      segments.every((segment, index) => isParameter(segment) || segment === given[index]),
    );
  return (
    found && {
      facts: found.facts,
      params: Object.fromEntries(
        found.segments.flatMap((segment, index) =>
          isParameter(segment) ? [[segment.slice(1, -1), given[index] ?? '']] : [],
        ),
      ),
    }
  );
}
