export const MAX_STRING_LENGTH_CAROUSEL_CARD = 30;

export function capitalize(text: string): string {
  return text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();
}

export function startCase(text: string): string {
  return text.split(' ').map(capitalize).join(' ');
}

export function truncateIfNeeded(text: string, maxLength: number): string;
export function truncateIfNeeded(text: string | undefined, maxLength: number): string | undefined;
export function truncateIfNeeded(text: string | undefined, maxLength: number): string | undefined {
  return text && text.length > maxLength ? `${text.slice(0, maxLength)}...` : text;
}

/** The text form of a value that is set; 0, false and the empty text count as unset. */
function textOf(value: unknown): string | undefined {
  try {
    return value ? String(value) : undefined;
  } catch {
    return undefined;
  }
}

export { textOf as toString };

/** Leaves line breaks as the only block markup of a text. */
export function sanitiseHTML(html: string): string;
export function sanitiseHTML(html: string | null | undefined): string | undefined;
export function sanitiseHTML(html: string | null | undefined): string | undefined {
  return html
    ?.replace(/[\r\n]/g, '')
    .replaceAll('<p/>', '</p>')
    .replace(/<\/br>|<br\/>/g, '<br>')
    .replaceAll('<p>', '')
    .replaceAll('</p>', '<br>')
    .replace(/<br>\s+/g, '<br>');
}

export function replaceBrAndPTagsFromHTMLText(text: string): string {
  return text.replace(/<\/?br\s?\/?>/gi, '\n').replace(/<\/?p\s?\/?>/gi, '\n');
}
