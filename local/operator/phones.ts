import { randomUUID } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { deserialize, serialize } from 'node:v8';
import { catchUp } from './api/later';
import type { Person } from './people';
import { emptyAreas, type PersonData } from './people/PersonData';

/** How an operation goes wrong for one browser. */
export interface Fault {
  /** No answer at all, as without a network. */
  noAnswer?: boolean;
  /** Milliseconds that the answer takes. */
  delay?: number;
  status?: number;
  errorCode?: number;
  /** The answer lacks what is empty. */
  isLean?: boolean;
  /** Affects only the next request. */
  once?: boolean;
}

/** What one browser has changed. Others see the operator as it was. */
interface Phone {
  id: string;
  /** By operation; "*" stands for all. */
  faults: Record<string, Fault>;
  /** Remote configuration that differs from the usual one. */
  config: Record<string, string>;
  /** Records that were written to, by person. */
  people: Record<string, PersonData>;
}

const cookie = 'phone';
const longestIdle = 30 * 24 * 3_600_000;
const phones = new Map<string, Phone>();
/** Records that nobody wrote to are made anew every day, since their dates count from today. */
const untouched = new Map<string, { day: string; data: PersonData }>();
let folder: string | undefined;

/** Stores phones in this folder, so that they survive a restart. */
export function keepPhonesIn(path: string) {
  folder = path;
  phones.clear();
  mkdirSync(path, { recursive: true });
  for (const name of readdirSync(path)) {
    const file = join(path, name);
    if (Date.now() - statSync(file).mtimeMs > longestIdle) rmSync(file, { force: true });
  }
}

function readKept(id: string): Partial<Phone> {
  const file = folder && join(folder, id);
  if (!file || !existsSync(file)) return {};
  try {
    const phone: Phone = deserialize(readFileSync(file));
    // The file may be older than some areas, which then start empty.
    for (const [person, data] of Object.entries(phone.people))
      phone.people[person] = { ...emptyAreas(), ...data };
    return phone;
  } catch (error) {
    console.warn(`What phone ${id} had changed is unreadable:`, error);
    return {};
  }
}

/** Accepts only a UUID, since the id becomes a file name. */
const idIn = (request: IncomingMessage) =>
  new RegExp(`(?:^|; )${cookie}=([0-9a-f-]{36})(?:;|$)`).exec(request.headers.cookie ?? '')?.[1];

/** The phone that the browser's cookie names. Requests without the cookie share one phone. */
export function phoneOf(request: IncomingMessage): Phone {
  const id = idIn(request) ?? 'shared';
  const phone = phones.get(id) ?? { id, faults: {}, config: {}, people: {}, ...readKept(id) };
  phones.set(id, phone);
  return phone;
}

/** A browser that opens a page gets a phone of its own. */
export function givePhone(request: IncomingMessage, response: ServerResponse) {
  if (idIn(request)) return;
  const id = randomUUID();
  request.headers.cookie = `${cookie}=${id}`;
  response.setHeader('Set-Cookie', `${cookie}=${id}; Path=/; HttpOnly; SameSite=Lax; Max-Age=31536000`);
}

export function savePhone(phone: Phone) {
  if (!folder) return;
  const file = join(folder, phone.id);
  writeFileSync(`${file}.new`, serialize(phone));
  renameSync(`${file}.new`, file);
}

/** The fault set under the first of the names that has one, after its delay. */
export async function takeFault(phone: Phone, ...names: string[]): Promise<Fault | undefined> {
  const name = names.find((candidate) => phone.faults[candidate]);
  const fault = name && phone.faults[name];
  if (!fault) return undefined;
  if (fault.once) {
    delete phone.faults[name];
    savePhone(phone);
  }
  if (fault.delay) await wait(fault.delay);
  return fault;
}

export function resetPhone({ id }: Phone) {
  phones.delete(id);
  for (const key of untouched.keys()) if (key.startsWith(id)) untouched.delete(key);
  if (folder) rmSync(join(folder, id), { force: true });
}

/** A person's records as this phone has left them. */
export function recordsOf(phone: Phone, person: Person): PersonData {
  const key = `${phone.id} ${person.id}`;
  const day = new Date().toDateString();
  let data = phone.people[person.id];
  if (!data) {
    const made = untouched.get(key);
    data = made?.day === day ? made.data : person.makeData();
    untouched.set(key, { day, data });
  }
  if (catchUp(data)) keepRecords(phone, person, data);
  return data;
}

export function keepRecords(phone: Phone, person: Person, data: PersonData) {
  phone.people[person.id] = data;
  savePhone(phone);
}
