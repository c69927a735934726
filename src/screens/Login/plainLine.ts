const longest = 30;

/** Makes text from a link safe to show: one short line of plain text. Anybody can send a link. */
export function plainLine(text = ''): string {
  const [line = ''] = text.trim().split(/[\p{Cc}\p{Zl}\p{Zp}]/u, 1);
  // Invisible characters could hide the rest of the text or reverse its direction.
  const signs = [...line.replace(/[\p{C}\p{Z}]+/gu, ' ').trim()];
  return signs.length > longest
    ? `${signs
        .slice(0, longest - 1)
        .join('')
        .trimEnd()}…`
    : signs.join('');
}
