import { colors } from '@/design-system/theme/tokens';

export const escapeText = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A text in both languages; the page shows the one that the phone speaks. */
export const bothInPage = (nb: string, en: string) =>
  `<span lang="nb">${escapeText(nb)}</span><span lang="en">${escapeText(en)}</span>`;

const colour = (token: keyof typeof colors.light) =>
  `light-dark(${colors.light[token]}, ${colors.dark[token]})`;

const style = `
@font-face { font-family: Veltrum; font-weight: 400; src: url(/fonts/regular.woff2); font-display: swap; }
@font-face { font-family: Veltrum; font-weight: 500; src: url(/fonts/medium.woff2); font-display: swap; }
@font-face { font-family: Veltrum; font-weight: 700; src: url(/fonts/bold.woff2); font-display: swap; }
:root {
  color-scheme: light dark;
  --card: ${colour('bg-neutral-secondary')};
  --line: ${colour('border-neutral-primary')};
  --quiet: ${colour('text-neutral-secondary')};
  --accent: ${colour('text-interactive-primary')};
  --pressed: ${colour('bg-interactive-secondary_active')};
  font: 16px / 1.4 Veltrum, system-ui, sans-serif;
  background: ${colour('bg-neutral-primary')};
  color: ${colour('text-neutral-primary')};
}
html[lang=nb] [lang=en], html[lang=en] [lang=nb] { display: none; }
* { box-sizing: border-box; }
body { max-width: 480px; min-height: 100dvh; margin: 0 auto; padding: 24px 16px 32px; }
svg { display: block; width: 48px; fill: ${colour('fg-veltrum-primary')}; }
h1 { margin: 16px 0 8px; font-size: 28px; line-height: 34px; text-wrap: balance; }
p { margin: 0 0 24px; }
.quiet { color: var(--quiet); }
button { font: inherit; color: inherit; cursor: pointer; }
button:focus-visible { outline: 3px solid var(--accent); outline-offset: 2px; }
.person, .card { display: flex; align-items: center; gap: 16px; width: 100%; margin-bottom: 8px; padding: 12px 16px;
  border: 1px solid var(--line); border-radius: 16px; background: var(--card); text-align: left; }
@media (hover: hover) { .person:hover { border-color: var(--accent); } }
.person:active { background: var(--pressed); }
.person b, .card b { display: block; font-weight: 500; }
.person small, .card small { font-size: 14px; line-height: 19px; display: block; color: var(--quiet); }
.initials { flex: none; width: 44px; height: 44px; border-radius: 50%; font-weight: 500; line-height: 44px; text-align: center;
  background: ${colour('bg-data-secondary')}; color: ${colour('text-neutral-primary')}; }
.main, .other { display: block; width: 100%; min-height: 48px; margin-top: 16px; padding: 0 24px; border: 0; border-radius: 24px; font-weight: 500; }
.main { background: ${colour('bg-interactive-primary')}; color: ${colour('text-interactive-primary_inverted')}; }
.other { background: none; color: var(--accent); }
`;

/** In the browser the phone is simulated, and its record tells language and colours; a real phone tells itself. */
const followPhone = `{
  const root = document.documentElement;
  const read = (key) => localStorage.getItem(key) ?? '';
  const isSimulated = parent !== window || localStorage.length > 0;
  const language = /nb|en/.exec(read('preference:language'))?.[0]
    ?? (isSimulated ? /"language":"([^"]*)/.exec(read('device'))?.[1] ?? 'nb' : navigator.language);
  root.lang ||= /^(nb|nn|no)/i.test(language) ? 'nb' : 'en';
  const choice = /on|off/.exec(read('preference:darkMode'))?.[0];
  const isDark = choice ? choice === 'on' : /"colorScheme":"dark"/.test(read('device'));
  if (choice || isSimulated) root.style.colorScheme = isDark ? 'dark' : 'light';
}`;

/** `language` is the phone's unless it is given. */
export const page = (content: string, { title = 'Veltrum ID', language = '' } = {}) => `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${escapeText(title)}</title>
<script>${followPhone}</script>
<style>${style}</style>
<body>${content}</body>
</html>`;
