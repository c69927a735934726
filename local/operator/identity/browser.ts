import { bothInPage, page } from '../page';
import { findPerson, type Person } from '../people';
import { isEnded, sign, verify } from './tokens';
import { sendPage, type Visit } from './visit';

const cookie = 'identity';
const sessionSeconds = 30 * 24 * 3600;

interface Session {
  id: string;
  person: Person;
}

/** Who this browser is logged in as at the provider. */
export async function sessionOf({ request }: Visit): Promise<Session | undefined> {
  const [, token = ''] = new RegExp(`(?:^|; )${cookie}=([^;]+)`).exec(request.headers.cookie ?? '') ?? [];
  const claims = await verify(token, 'session');
  const person = findPerson(String(claims?.sub));
  return claims && person && !isEnded(claims.sid) ? { id: String(claims.sid), person } : undefined;
}

const setCookie = ({ response }: Pick<Visit, 'response'>, value: string, seconds: number) =>
  response.appendHeader(
    'Set-Cookie',
    `${cookie}=${value}; Path=/identity; HttpOnly; SameSite=Lax; Max-Age=${seconds}`,
  );

export async function rememberBrowser(visit: Visit, { id, person }: Session) {
  const token = await sign(visit.issuer, 'session', { sub: person.id, sid: id }, sessionSeconds);
  setCookie(visit, token, sessionSeconds);
}

export const forgetBrowser = (visit: Pick<Visit, 'response'>) => setCookie(visit, '', 0);

/**
 * Hands the browser back to the app. A frame silently ignores a redirect to an app link, so there the page posts
 * the link to the app around it.
 */
export function sendBack(visit: Visit, link: string) {
  if (visit.request.headers['sec-fetch-dest'] !== 'iframe') {
    visit.response.writeHead(302, { Location: link, 'Cache-Control': 'no-store' }).end();
    return;
  }
  const values = [{ redirect: link }, visit.origin].map((value) =>
    JSON.stringify(value).replace(/</g, '\\u003c'),
  );
  const content = `<p class="quiet">${bothInPage('Tilbake til appen …', 'Back to the app …')}</p>`;
  sendPage(visit, 200, page(`${content}<script>parent.postMessage(${values.join(', ')})</script>`));
}
