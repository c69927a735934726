import { Parser } from 'htmlparser2';

function decodeUri(text: string): string {
  try {
    return decodeURI(text);
  } catch {
    // A plain "%", as in "20 % off", is no escape.
    return text;
  }
}

/** The text between the tags. Percent escapes are decoded, as are entities; scripts and styles go whole. */
export function stripHTMLFromText(text: string): string {
  let plain = '';
  let hidden = 0;
  const isHidden = (tag: string) => tag === 'script' || tag === 'style';
  const parser = new Parser({
    onopentagname: (tag) => {
      if (isHidden(tag)) hidden++;
    },
    onclosetag: (tag) => {
      if (isHidden(tag)) hidden--;
    },
    ontext: (part) => {
      if (!hidden) plain += part;
    },
  });
  parser.end(decodeUri(text));
  return plain;
}
