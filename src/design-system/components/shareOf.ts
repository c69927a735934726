const between0And1 = (value: number) => Math.min(Math.max(value, 0), 1);

/** The share that a bar fills. A number up to 1 is a fraction; a larger number or a text is a percentage. */
export function shareOf(progress: number | string | undefined): number {
  if (typeof progress === 'string') {
    return between0And1(Number(/\d+(?:\.\d+)?/.exec(progress)?.[0] ?? 0) / 100);
  }
  if (!progress) return 0;
  return between0And1(progress > 1 ? progress / 100 : progress);
}
