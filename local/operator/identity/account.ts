import { forgetBrowser, sessionOf } from './browser';
import { accountPage } from './loginPages';
import { endSession } from './tokens';
import { sendPage, type Visit } from './visit';

/** The page where people look after their login; the app leads here from its settings. */
export async function showAccount(visit: Visit) {
  const locale = visit.url.searchParams.get('locale')?.toLowerCase();
  const language = locale && (locale === 'en' ? 'en' : 'nb');
  sendPage(visit, 200, accountPage((await sessionOf(visit))?.person, language));
}

export async function endEverywhere(visit: Visit) {
  const session = await sessionOf(visit);
  if (session) endSession(session.id);
  forgetBrowser(visit);
  visit.response.writeHead(303, { Location: visit.url.pathname + visit.url.search }).end();
}
