import { Parser } from 'htmlparser2';

export interface RichTextRun {
  text: string;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  href?: string;
}

const marks: Partial<Record<string, 'bold' | 'italic' | 'underline'>> = {
  b: 'bold',
  strong: 'bold',
  i: 'italic',
  em: 'italic',
  u: 'underline',
  ...Object.fromEntries(['h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, 'bold'])),
};

/** Line breaks around a block. */
const blocks: Partial<Record<string, number>> = {
  div: 1,
  section: 1,
  article: 1,
  blockquote: 1,
  dt: 1,
  dd: 1,
  li: 1,
  tr: 1,
  ul: 1,
  ol: 1,
  p: 2,
  ...Object.fromEntries(['h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, 2])),
};

const silent = new Set(['script', 'style', 'title', 'template', 'noscript', 'iframe', 'object', 'svg']);

// A browser skips blanks and control characters inside a scheme, so they mustn't hide one here.
const runsCode = (href: string) =>
  /^(javascript|data|vbscript):/i.test([...href].filter((char) => char > ' ' && char !== '\u007f').join(''));

/** The markup as plain pieces of text. Unknown tags leave their text; nothing of the markup itself survives. */
export function parseRichText(html: string): RichTextRun[] {
  const runs: RichTextRun[] = [];
  const open = { bold: 0, italic: 0, underline: 0 };
  const lists: { ordered: boolean; items: number }[] = [];
  const links: (string | undefined)[] = [];
  let silence = 0;
  let breaks = 0;
  let bullet = '';

  const add = (text: string, href = links.at(-1)) => {
    const run: RichTextRun = { text };
    if (open.bold) run.bold = true;
    if (open.italic) run.italic = true;
    if (open.underline) run.underline = true;
    if (href) run.href = href;
    const last = runs.at(-1);
    const continues =
      last?.bold === run.bold && last?.italic === run.italic && last?.underline === run.underline;
    if (last && continues && last.href === run.href) last.text += text;
    else runs.push(run);
  };

  const parser = new Parser({
    onopentag(name, { href }) {
      if (silent.has(name)) silence++;
      const mark = marks[name];
      if (mark) open[mark]++;
      breaks = name === 'br' ? Math.min(breaks + 1, 2) : Math.max(breaks, blocks[name] ?? 0);
      if (name === 'a') links.push(href && !runsCode(href) ? href.trim() : undefined);
      if (name === 'ul' || name === 'ol') lists.push({ ordered: name === 'ol', items: 0 });
      if (name === 'li') {
        const list = lists.at(-1);
        if (list) list.items++;
        bullet = list?.ordered ? `${list.items}. ` : '• ';
      }
    },
    ontext(raw) {
      if (silence) return;
      let text = raw.replace(/[ \t\r\n\f]+/g, ' ');
      const atLineStart = breaks > 0 || !runs.length || runs.at(-1)?.text.endsWith(' ');
      if (atLineStart || bullet) text = text.replace(/^ /, '');
      if (!text) return;
      const lead = (runs.length ? '\n'.repeat(breaks) : '') + bullet;
      breaks = 0;
      bullet = '';
      if (lead) add(lead, '');
      add(text);
    },
    onclosetag(name) {
      if (silent.has(name)) silence--;
      const mark = marks[name];
      if (mark) open[mark]--;
      breaks = Math.max(breaks, blocks[name] ?? 0);
      if (name === 'a') links.pop();
      if (name === 'ul' || name === 'ol') lists.pop();
    },
  });
  // A text may also come without markup, and then has its own line breaks.
  const markup = /<\/?[a-z]/i.test(html) ? html : html.replaceAll('\n', '<br>');
  // A blank before each cell of a table: markup may have none between them.
  parser.end(markup.replace(/<t[dh]\b/gi, ' $&'));
  return runs;
}
