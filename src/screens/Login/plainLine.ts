const longest = 30;

/** What a link says of itself, fit to be shown: plain text, at most a line. Anybody can send a link. */
export function plainLine(text = ''): string {
  const [line = ''] = text.trim().split(/[\p{Cc}\p{Zl}\p{Zp}]/u, 1);
  // Signs without a look of their own could turn the rest round or hide it.
  const signs = [...line.replace(/[\p{C}\p{Z}]+/gu, ' ').trim()];
  return signs.length > longest
    ? `${signs
        .slice(0, longest - 1)
        .join('')
        .trimEnd()}…`
    : signs.join('');
}
