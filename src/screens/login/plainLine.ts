const longest = 30;
/** Eight digits or more, of any script and however far apart. */
const phoneNumber = /\p{N}(\P{N}*\p{N}){7,}/u;

/** Makes text from a link safe to show: one short line of plain text, with no number to call. Anybody can send a link. */
export function plainLine(text = ''): string {
  const [line = ''] = text.trim().split(/[\p{Cc}\p{Zl}\p{Zp}]/u, 1);
  // Invisible characters could hide the rest of the text or reverse its direction.
  const plain = line.replace(/[\p{C}\p{Z}]+/gu, ' ').replace(phoneNumber, '…');
  const signs = [...plain.trim()];
  return signs.length > longest
    ? `${signs
        .slice(0, longest - 1)
        .join('')
        .trimEnd()}…`
    : signs.join('');
}
