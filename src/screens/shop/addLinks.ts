import { withoutTheUndefined } from '@/core/arrays';

const buttonBlocks = ['filledButtonBlock', 'ghostButtonBlock'];

function makeHandlers(record: object, type: string | undefined, open: () => void): object {
  if (!type || !buttonBlocks.includes(type)) return { onPress: open };
  return {
    ...('primaryTitle' in record && { primaryOnPress: open }),
    ...('secondaryTitle' in record && { secondaryOnPress: open }),
  };
}

/**
 * A copy of the content in which everything that has a `link` opens it when it is pressed. `type` is the last one found
 * on the way down: that of the item whose props are being copied. Gaps in lists are left out.
 */
export function addLinks<Content>(
  content: Content,
  openLink: (link: string) => void,
  type?: string,
): Content {
  if (typeof content !== 'object' || content === null) return content;
  if (Array.isArray(content))
    return withoutTheUndefined(content).map((entry) => addLinks(entry, openLink, type)) as Content;
  let currentType = type;
  const entries = Object.entries(content).flatMap(([name, value]) => {
    if (name === 'type' && typeof value === 'string') currentType = value;
    const copied = [[name, addLinks(value, openLink, currentType)] as const];
    if (name !== 'link' || typeof value !== 'string' || 'onPress' in content) return copied;
    return [...copied, ...Object.entries(makeHandlers(content, currentType, () => openLink(value)))];
  });
  return Object.fromEntries(entries) as Content;
}
