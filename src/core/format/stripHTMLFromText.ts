import { Parser } from 'htmlparser2';

function decodeUri(text: string): string {
  try {
    return decodeURI(text);
  } catch {
    // A plain "%", as in "20 % off", is no escape.
    return text;
  }
}

const breaksLine = (tag: string) => /^(br|p|div|li|h[1-6])$/.test(tag);

/**
 * The text between the tags, with a line for each paragraph. Percent escapes are decoded, as are entities; scripts and
 * styles go whole.
 */
export function stripHTMLFromText(text: string): string {
  let plain = '';
  let hidden = 0;
  let startsLine = false;
  const isHidden = (tag: string) => tag === 'script' || tag === 'style';
  const parser = new Parser({
    onopentagname: (tag) => {
      if (isHidden(tag)) hidden++;
      startsLine ||= breaksLine(tag);
    },
    onclosetag: (tag) => {
      if (isHidden(tag)) hidden--;
      startsLine ||= breaksLine(tag);
    },
    ontext: (part) => {
      const shown = startsLine ? part.trimStart() : part;
      if (hidden || !shown) return;
      plain += startsLine && plain ? `\n${shown}` : shown;
      startsLine = false;
    },
  });
  parser.end(decodeUri(text));
  return plain;
}
