import type { Handler } from '../handler';
import { bothInPage, escapeText, page } from '../page';
import { local, resolveTexts } from '../people/build/text';
import { phoneOf } from '../phones';
import { downgradeNotes } from './downgradeNotes';
import { shopContent } from './shop';

const notesPath = '/downgrade-notes';
const notesIn = (language: string) => local(`${notesPath}?textLanguage=${language}`);
const researchPath = '/user-research';
/** The app has built-in values. Only keys that need another one are listed here. */
const usualConfig = {
  UXSignals: JSON.stringify({
    signals: [
      {
        screen: 'internet_subscription_overview',
        props: {
          key: 'broadband_research',
          apilink: local(researchPath),
          texts: {
            title: 'Hva synes du om bredbåndet?',
            description: 'Vi vil gjerne snakke med deg om det i et kvarter.',
            button: 'Bli med',
          },
          customerLink: local('/web/brukertest'),
        },
      },
    ],
  }),
  featureFlagLirvoQuiz: 'true',
  featureFlagShowZerudaruver: 'true',
  URLDowngradeSubscriptionInfo: JSON.stringify({ NO: notesIn('NO'), EN: notesIn('EN') }),
};

const documents: Record<string, (search: URLSearchParams, config: Record<string, string>) => unknown> = {
  '/remote-config': (_, config) => ({ ...usualConfig, ...config }),
  // Changes nothing, so the app uses its built-in texts.
  '/texts': () => ({ rows: {} }),
  '/shop-tab': shopContent,
  [notesPath]: () => downgradeNotes,
  [researchPath]: () => ({ active: true }),
};

/** A page for every address of the public web site, so that links lead somewhere. */
const webPage = (path: string) =>
  page(
    `<h1>Veltrum</h1>
<p>${bothInPage('Her ligger nettsiden', 'Here is the web page')} <code>${escapeText(path)}</code></p>`,
    { title: 'Veltrum' },
  );

/** What the operator publishes without a login. */
export const content: Handler = (request, response, { pathname, searchParams }) => {
  const document = documents[pathname];
  if (document) {
    const language = searchParams.get('textLanguage') === 'EN' ? 'EN' : 'NO';
    const text = JSON.stringify(document(searchParams, phoneOf(request).config));
    response.writeHead(200, {
      'Content-Type': 'application/json; charset=utf-8',
      'Cache-Control': 'no-cache',
    });
    response.end(resolveTexts(text, language, `http://${request.headers.host}`));
    return true;
  }
  if (!pathname.startsWith('/web/')) return false;
  response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(webPage(pathname.slice(4)));
  return true;
};
