import type { IncomingMessage, ServerResponse } from 'node:http';
import { services } from './api/on';
import { allOperations } from './api/operations';
import { readAll, readBody } from './api/readBody';
import { refuse } from './api/refuse';
import type { Handler } from './handler';
import { forgetBrowser } from './identity/browser';
import { faults as identityFaults } from './identity/identity';
import { people } from './people';
import { type Fault, givePhone, keepRecords, phoneOf, recordsOf, resetPhone, savePhone } from './phones';
import { activationCode } from './services/simCards';

const root = '/operator';

/** Adds what is given and removes what is null. */
function patch<Value>(record: Record<string, Value>, changes: Record<string, Value | null>) {
  for (const [name, value] of Object.entries(changes)) {
    if (value === null) delete record[name];
    else record[name] = value;
  }
}

const send = (response: ServerResponse, body: unknown) => {
  response.writeHead(200, { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' });
  response.end(JSON.stringify(body));
};

function describeOperation(name: string) {
  const facts = Object.values(allOperations).find((operation) => operation.name === name);
  return { name, about: facts ? `${facts.method} ${facts.path}` : 'Identity provider' };
}

function enableEsim(phone: ReturnType<typeof phoneOf>, code: string) {
  for (const person of people) {
    const records = recordsOf(phone, person);
    const isMeant = ({ iccId }: { iccId?: string }) => iccId && activationCode({ iccId }) === code;
    const sim = records.lines.flatMap(({ sims }) => sims).find(isMeant);
    // An eSIM can be installed before its number has moved here.
    const ordered = records.mobileOrders.flatMap(({ simCards = [] }) => simCards).find(isMeant);
    if (!sim && !ordered) continue;
    if (sim) sim.esim = 'ENABLED';
    if (ordered) ordered.eSimProfile = { status: 'ENABLED' };
    keepRecords(phone, person, records);
  }
}

/** Other web pages in the browser must not change the operator, not even by DNS rebinding. */
function isOwnPage({ headers: { host = '', origin } }: IncomingMessage) {
  const isLocal = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(host);
  return isLocal && (origin === undefined || origin === `http://${host}`);
}

async function readChanges(request: IncomingMessage) {
  const changes = await readBody(request, 'json');
  if (typeof changes === 'object' && changes && !Array.isArray(changes)) return { ...changes };
  throw refuse(400, 400, 'The changes must be a record');
}

/**
 * Where the phone page and browser flows change the operator for their own browser:
 * - `GET /operator/operations` tells what can fail,
 * - `PATCH /operator/faults` with `{ "getAgreements": { "status": 500 }, "*": null }`,
 * - `PATCH /operator/config` with remote configuration such as `{ "featureFlagShowTV": "false" }`,
 * - `POST /operator/esims` tells the activation code of an eSIM that the phone has installed,
 * - `POST /operator/reset` puts everything back.
 */
export const control: Handler = async (request, response, { pathname }) => {
  if (!pathname.startsWith(`${root}/`)) return false;
  if (request.method !== 'GET' && !isOwnPage(request)) {
    response.writeHead(403).end();
    return true;
  }
  givePhone(request, response);
  const phone = phoneOf(request);
  const changes = request.method === 'PATCH' ? await readChanges(request) : {};
  switch (pathname.slice(root.length + 1)) {
    case 'operations':
      send(response, [...services.keys(), ...Object.values(identityFaults)].map(describeOperation));
      return true;
    case 'faults':
      patch<Fault>(phone.faults, changes);
      send(response, phone.faults);
      break;
    case 'config':
      patch<string>(phone.config, changes);
      send(response, phone.config);
      break;
    case 'esims':
      if (request.method !== 'POST') return false;
      enableEsim(phone, (await readAll(request)).toString());
      send(response, {});
      return true;
    case 'reset':
      if (request.method !== 'POST') return false;
      resetPhone(phone);
      forgetBrowser({ response });
      send(response, {});
      return true;
    default:
      return false;
  }
  if (request.method === 'PATCH') savePhone(phone);
  return true;
};
