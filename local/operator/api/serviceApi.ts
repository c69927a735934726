import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Handler } from '../handler';
import { resolveTexts } from '../people/build/text';
import { keepRecords, phoneOf, recordsOf, takeFault } from '../phones';
import '../services';
import { checkAccess, escalationCode } from './access';
import { makeLean } from './makeLean';
import { services } from './on';
import { readBody } from './readBody';
import { errorBody, Refusal, refuse } from './refuse';
import { findRoute } from './route';

const root = '/api';

/** The operator's REST services, behind what a gateway would check. */
export const serviceApi: Handler = async (request, response, url) => {
  if (!url.pathname.startsWith(`${root}/`)) return false;
  const path = url.pathname.slice(root.length);
  const language = url.searchParams.get('textLanguage') === 'EN' ? 'EN' : 'NO';
  try {
    const answer = await answerOperation(request, path, url.searchParams, language);
    if (answer === noAnswer) request.socket.destroy();
    else await send(response, answer, (text) => resolveTexts(text, language, originOf(request)));
  } catch (error) {
    const refusal = error instanceof Refusal ? error : refuse(500, 500, 'The local operator failed');
    // The browser has closed the connection, which is no failure.
    const hasLeft = (error as NodeJS.ErrnoException).code === 'ECONNRESET';
    if (refusal !== error && !hasLeft) console.error(`${request.method} ${url.pathname} failed:`, error);
    const resourceId = path.split('/').filter(Boolean).slice(0, 2).join('-');
    const body = errorBody(refusal, { resourceId, requestId: randomUUID() });
    response.writeHead(refusal.status, { 'Content-Type': 'application/json; charset=utf-8' });
    response.end(resolveTexts(JSON.stringify(body), language, originOf(request)));
  }
  return true;
};

const noAnswer = Symbol('noAnswer');

async function answerOperation(
  request: IncomingMessage,
  path: string,
  search: URLSearchParams,
  language: 'NO' | 'EN',
): Promise<unknown> {
  const match = findRoute(request.method, path);
  if (!match) throw refuse(404, 404, `There is no operation ${request.method} ${path}`);
  const { facts, params } = match;

  const phone = phoneOf(request);
  const fault = await takeFault(phone, facts.name, '*');
  if (fault?.noAnswer) return noAnswer;
  if (fault?.status) throw refuseAsSet(fault.status, fault.errorCode ?? fault.status, facts.name);

  const service = services.get(facts.name);
  if (!service)
    throw refuse(501, 501, `The local operator doesn't answer ${facts.name}, since the app doesn't use it`);
  const { person, level } = await checkAccess(request.headers.authorization, service);
  const body = await readBody(request, facts.kind);
  // A name that comes several times has its values joined.
  const query = Object.fromEntries([...search.keys()].map((name) => [name, search.getAll(name).join()]));
  const customer = recordsOf(phone, person);
  const answer = await service.answer({
    customer,
    level,
    params,
    query,
    body,
    language,
    headers: request.headers,
  } as never);
  if (request.method !== 'GET') keepRecords(phone, person, customer);
  return fault?.isLean ? makeLean(answer) : answer;
}

function refuseAsSet(status: number, errorCode: number, name: string) {
  const problem = errorCode === escalationCode ? 'needs a stronger login' : 'fails';
  return refuse(status, errorCode, `${name} ${problem}, as set on the phone page`);
}

const originOf = ({ headers }: IncomingMessage) => `http://${headers.host ?? 'localhost'}`;

async function send(response: ServerResponse, answer: unknown, finish: (text: string) => string) {
  if (answer instanceof Blob) {
    response.writeHead(200, { 'Content-Type': answer.type || 'application/octet-stream' });
    response.end(Buffer.from(await answer.arrayBuffer()));
  } else if (answer === undefined) {
    response.writeHead(204).end();
  } else {
    response.writeHead(200, { 'Content-Type': 'application/json; charset=utf-8' });
    response.end(answer === '' ? '' : finish(JSON.stringify(answer)));
  }
}
