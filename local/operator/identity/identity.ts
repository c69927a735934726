import { createHash } from 'node:crypto';
import type { Handler } from '../handler';
import { phoneOf } from '../phones';
import { endEverywhere, showAccount } from './account';
import { authorize } from './authorize';
import { forgetBrowser, sendBack } from './browser';
import { takeCode } from './codes';
import { algorithm, signingKeys } from './keys';
import { endSession, issueTokens, readAccessToken, renewTokens, sessionOfIdToken } from './tokens';
import { applyFault, receive, sendJson, type Visit } from './visit';

const base = '/identity';

/** The names under which the phone page makes an endpoint fail. With status 404, discovery leaves out the logout. */
export const faults = {
  discovery: 'identity.discovery',
  token: 'identity.token',
  logout: 'identity.logout',
  userinfo: 'identity.userinfo',
};

async function discover(visit: Visit) {
  if (await applyFault(visit, faults.discovery)) return;
  const { issuer, request } = visit;
  const hasLogout = phoneOf(request).faults[faults.logout]?.status !== 404;
  sendJson(visit, 200, {
    issuer,
    jwks_uri: `${issuer}/jwks`,
    authorization_endpoint: `${issuer}/authorize`,
    token_endpoint: `${issuer}/token`,
    userinfo_endpoint: `${issuer}/userinfo`,
    end_session_endpoint: `${issuer}/end-session`,
    check_session_iframe: `${issuer}/check-session`,
    revocation_endpoint: `${issuer}/revoke`,
    introspection_endpoint: `${issuer}/introspect`,
    device_authorization_endpoint: `${issuer}/device`,
    self_service: `${issuer}/self-service`,
    ...(hasLogout && { custom_logout_endpoint: `${issuer}/logout` }),
    response_types_supported: ['code'],
    subject_types_supported: ['public'],
    id_token_signing_alg_values_supported: [algorithm],
    code_challenge_methods_supported: ['S256'],
  });
}

async function giveTokens(visit: Visit) {
  if (await applyFault(visit, faults.token)) return;
  const { form, issuer } = visit;
  const clientId = form.get('client_id') ?? '';
  const type = form.get('grant_type');
  const grant = type === 'authorization_code' ? takeCode(form) : undefined;
  const tokens = grant
    ? await issueTokens(issuer, grant)
    : type === 'refresh_token' && (await renewTokens(issuer, form.get('refresh_token') ?? '', clientId));
  if (tokens) sendJson(visit, 200, tokens);
  else sendJson(visit, 400, { error: 'invalid_grant' });
}

const uuidOf = (text: string) =>
  createHash('sha256')
    .update(text)
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})(.{12}).*$/, '$1-$2-$3-$4-$5');

async function sendUserInfo(visit: Visit) {
  if (await applyFault(visit, faults.userinfo)) return;
  const caller = await readAccessToken(visit.request.headers.authorization);
  if (!caller) return sendJson(visit, 401, { error: 'invalid_token' });
  const { id, belmoid, name } = caller.person;
  const names = name.split(' ');
  const familyName = names.pop();
  sendJson(visit, 200, {
    sub: id,
    belmoid,
    ial: '2',
    analytics_uuid: uuidOf(id),
    given_name: names.join(' '),
    family_name: familyName,
  });
}

async function sendSelfServiceAddress(visit: Visit) {
  const isKnown = await readAccessToken(visit.request.headers.authorization);
  if (isKnown) sendJson(visit, 200, { uri: `${visit.issuer}/overview` });
  else sendJson(visit, 401, { error: 'invalid_token' });
}

async function logOut(visit: Visit) {
  if (await applyFault(visit, faults.logout)) return;
  const session = await sessionOfIdToken(visit.form.get('id_token_hint') ?? '');
  if (!session) return sendJson(visit, 400, { error: 'invalid_request' });
  endSession(session);
  forgetBrowser(visit);
  sendJson(visit, 200, {});
}

async function logOutInBrowser(visit: Visit) {
  const { searchParams } = visit.url;
  const target = searchParams.get('post_logout_redirect_uri');
  const session = await sessionOfIdToken(searchParams.get('id_token_hint') ?? '');
  if (!session || target !== 'dozezizuvar://logout/')
    return sendJson(visit, 400, { error: 'invalid_request' });
  endSession(session);
  forgetBrowser(visit);
  sendBack(visit, target);
}

const endpoints: Record<string, (visit: Visit) => unknown> = {
  'GET /.well-known/openid-configuration': discover,
  'GET /jwks': async (visit) => sendJson(visit, 200, (await signingKeys()).jwks),
  'GET /authorize': authorize,
  'POST /authorize': authorize,
  'POST /token': giveTokens,
  'GET /userinfo': sendUserInfo,
  'GET /self-service': sendSelfServiceAddress,
  'POST /logout': logOut,
  'GET /end-session': logOutInBrowser,
  'GET /overview': showAccount,
  'POST /overview': endEverywhere,
};

/** The identity provider, below `/identity`. */
export const identity: Handler = async (request, response, url) => {
  if (!url.pathname.startsWith(`${base}/`)) return false;
  const visit = await receive(request, response, url, base);
  const endpoint = endpoints[`${request.method} ${url.pathname.slice(base.length)}`];
  if (endpoint) await endpoint(visit);
  else
    sendJson(visit, 501, {
      error: 'unsupported',
      error_description: 'The local provider has no such endpoint',
    });
  return true;
};
