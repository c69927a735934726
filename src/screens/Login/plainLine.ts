const longest = 40;

/** What a link says about itself, fit to be shown: plain text of at most a line. Anybody can send a link. */
export function plainLine(text = ''): string {
  // Control and formatting signs could hide a part of it or turn its direction.
  const line = text.replace(/[\p{C}\p{Z}]+/gu, ' ').trim();
  const signs = [...line];
  return signs.length > longest
    ? `${signs
        .slice(0, longest - 1)
        .join('')
        .trimEnd()}…`
    : line;
}
