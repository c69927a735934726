import { randomUUID } from 'node:crypto';
import { findPerson } from '../people';
import { rememberBrowser, sendBack, sessionOf } from './browser';
import { makeCode } from './codes';
import { confirmPage, errorPage, loginPage } from './loginPages';
import { acrOf } from './tokens';
import { sendPage, type Visit } from './visit';

const clients = ['qrd-mitveltrum-android', 'qrd-mitveltrum-ios'];
const redirectUri = 'dozezizuvar://login/';

const encode = (answer: Record<string, string>) =>
  // Spaces as %20: the app compares the scopes with those it asked for.
  Object.entries(answer)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&');

/** The login: who it is, and for level 3 the confirmation. Each step is a form that returns here. */
export async function authorize(visit: Visit) {
  const { url, form } = visit;
  const asked = (name: string) => url.searchParams.get(name) ?? '';
  const clientId = asked('client_id');
  // An unknown redirect address must not receive an answer, not even an error.
  if (!clients.includes(clientId) || asked('redirect_uri') !== redirectUri)
    return sendPage(visit, 400, errorPage());

  const state = asked('state');
  const answer = (values: Record<string, string>) =>
    sendBack(visit, `${redirectUri}?${encode({ ...values, state })}`);
  const isComplete =
    asked('response_type') === 'code' &&
    asked('code_challenge_method') === 'S256' &&
    asked('code_challenge') &&
    state;
  if (!isComplete) return answer({ error: 'invalid_request' });
  if (form.has('refuse')) return answer({ error: 'access_denied' });

  const chosen = findPerson(form.get('person') ?? '');
  const known = await sessionOf(visit);
  // `prompt=login` asks for the login page even if the browser is logged in, but not again once that page is answered.
  const mustChoose = asked('prompt') === 'login' && !form.has('person') && !form.has('confirm');
  const person = chosen ?? (mustChoose ? undefined : known?.person);
  if (!person) return sendPage(visit, 200, loginPage());
  const session = known?.person === person ? known : { id: randomUUID(), person };
  if (session !== known) await rememberBrowser(visit, session);

  const needsLevel3 = asked('acr_values').split(' ').includes(acrOf(3));
  if (needsLevel3 && !form.has('confirm')) return sendPage(visit, 200, confirmPage(person));
  const scope = asked('scope');
  const code = makeCode({
    person,
    session: session.id,
    level: needsLevel3 ? 3 : 2,
    clientId,
    scope,
    challenge: asked('code_challenge'),
    redirectUri,
  });
  answer({ code, session_state: session.id, scope });
}
