/** The modules that a bundle defines by their ids, and the ids of those it runs. None of their code is run here. */
function readBundle(code) {
  const modules = new Map();
  const started = [];
  const define = (factory, id, needs) => modules.set(id, { factory, needs });
  new Function('__d', '__r', code)(define, (id) => started.push(id));
  return { modules, started };
}

/**
 * The start bundle in two: what the entry file imports first (Expo with React and its renderer), and the app. A browser
 * runs the first while it still reads the second. Modules run in the same order as they did in one piece.
 */
export function splitStart(code) {
  const { modules, started } = readBundle(code);
  const entry = started.at(-1);
  // A module that imports on demand has the addresses of that code beside the ids.
  const needsOf = (id) => Object.values(modules.get(id).needs).filter((needed) => modules.has(needed));
  const first = [...started.slice(0, -1), needsOf(entry)[0]];
  const early = new Set(first);
  for (const id of early) for (const needed of needsOf(id)) early.add(needed);

  const write = (isEarly, run) =>
    [
      ...[...modules]
        .filter(([id]) => early.has(id) === isEarly)
        .map(([id, { factory, needs }]) => `__d(${factory},${id},${JSON.stringify(needs)});`),
      ...run.map((id) => `__r(${id});`),
    ].join('\n');
  return { libraries: write(true, first), app: write(false, [entry]) };
}
