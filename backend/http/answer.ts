import { clientHeaderKeys } from '@/constants/headers';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';
import type { Customer } from '@backend/world/customer/customers';
import { openEstate } from '@backend/world/customer/estate';
import { owns } from '@backend/world/customer/ownership';
import { endToken } from '@backend/world/customer/tokens';
import { readsChinese } from '@backend/world/customer/visitors';

import { ConnectionLost } from './connection';
import type { Fault, Faults } from './faults';
import { answerOnce } from './idempotency';
import { checkIsUp } from './impaired';
import { captchaNeeded, refusalAnswer, refuse, sessionEnded } from './refusal';
import type { Call, Route } from './service';
import { customerOfSession, tokenOf } from './session';

export interface RequestRecord {
  endpoint: string;
  method: string;
  /** Whoever was logged in. */
  customer?: string;
  /** 0 = the connection dropped. */
  status: number;
}

interface Context {
  world: World;
  faults: Faults;
  record: (request: RequestRecord) => void;
}

const pause = (milliseconds: number) =>
  new Promise((resolve) => {
    const timer: { unref?: () => void } = setTimeout(resolve, milliseconds) as object;
    // A test that is over need not wait for it.
    timer.unref?.();
  });

/** In characters. Files have a way of their own. */
const LONGEST_BODY = 100_000;

async function bodyOf(request: Request): Promise<unknown> {
  const text = request.method === 'GET' ? '' : await request.text();
  if (!text) return undefined;
  if (text.length > LONGEST_BODY) throw refuse(0, 'The request is too long.', { status: 413 });
  try {
    return JSON.parse(text);
  } catch {
    throw refuse(0, 'The request is not valid JSON.');
  }
}

/** Fields that name something which must be the customer's own. */
const ownIds = ['portfolioId', 'atPortfolioId', 'investorId'] as const;

function checkOwnership(world: World, customer: Customer, fields: unknown) {
  if (typeof fields !== 'object' || fields === null) return;
  for (const name of ownIds) {
    const id = (fields as Record<string, unknown>)[name] ?? '';
    if (id !== '' && !owns(world, customer, id))
      throw refuse(0, 'We can’t find this account.', { status: 404 });
  }
}

/** "constructor" and the like are found in every table, and name nothing of ours. A language may follow: "-en". */
function checkNames(path: Record<string, string>) {
  if (Object.values(path).some((name) => name.replace(/-.*/, '') in Object.prototype))
    throw refuse(0, 'There is nothing at this address.', { status: 404 });
}

interface Sent {
  /** Whoever is logged in. */
  customer?: Customer;
  path: Record<string, string>;
  body: unknown;
  signal: AbortSignal;
  holdsWhile: Call['holdsWhile'];
  isAlsoAskedBy: Call['isAlsoAskedBy'];
}

async function runRoute(
  world: World,
  route: Route,
  { url: address, headers }: Request,
  { customer, path, ...sent }: Sent,
): Promise<Response> {
  if (customer) {
    openEstate(world, customer);
    // Services answer in the language of the app that asks, whatever the customer read in before.
    const isChinese = readsChinese(world, headers.get(clientHeaderKeys.ID) ?? '');
    if (isChinese !== undefined) customer.language = isChinese ? 'ZH_HK' : 'EN';
  }

  checkNames(path);
  const url = new URL(address);
  const query = Object.fromEntries(url.searchParams);
  // Placeholders in the path's own query: "/orders?page={{page}}".
  for (const [, name = '', placeholder = ''] of route.path.matchAll(/[?&](\w+)={{(\w+)}}/g))
    path[placeholder] = query[name] ?? '';
  if (customer)
    for (const fields of [path, query, sent.body]) checkOwnership(world, customer, fields);

  const version = Number(/\.v(\d+)\+json/.exec(headers.get('accept') ?? '')?.[1] ?? 1);
  const web = (file: string) => `${url.origin}/web${file}`;
  // Only open routes see no customer, and their types say so.
  const call = { ...sent, world, customer, path, query, version, headers, url, web };
  const { clock } = world;
  let answered: unknown;
  // All that one request does happens at one moment, or what it notes and what it books would be a millisecond apart.
  clock.during(clock.now(), () => {
    answered = route.answer(call as Parameters<Route['answer']>[0]);
  });
  const answer = await answered;
  if (answer instanceof Response) return answer;
  return answer === undefined ? new Response(null) : Response.json(answer);
}

export function errorAnswer(error: unknown, isChinese = false): Response {
  if (error instanceof Refusal) return refusalAnswer(error, isChinese);
  // For whoever works on the backend.
  process.stderr.write(`${error instanceof Error ? error.stack : String(error)}\n`);
  return refusalAnswer(refuse(0, String(error), { status: 500 }));
}

function faultAnswer({ status = 200, message, code = 0, details, body }: Fault): Response {
  if (body !== undefined) return Response.json(body, { status });
  const usual = { 401: sessionEnded(), 428: captchaNeeded() }[status]?.message;
  const text = message ?? usual ?? 'Something went wrong. Please try again later.';
  return refusalAnswer(refuse(code, text, { status, details }));
}

/** Answers one request as its route says, unless a fault waits for it. */
export async function answerRequest(
  { world, faults, record }: Context,
  route: Route,
  request: Request,
  path: Record<string, string>,
): Promise<Response> {
  // The server tells only those who have asked for it before the client leaves.
  const { signal } = request;
  const customer = customerOfSession(world, request.headers);
  // An app that stays open for long has last said it too long ago.
  const isChinese =
    readsChinese(world, request.headers.get(clientHeaderKeys.ID) ?? '') ??
    customer?.language === 'ZH_HK';

  const respond = async (): Promise<Response | undefined> => {
    world.jobs.runDue();
    const body = route.isFile ? await request.arrayBuffer() : await bodyOf(request);
    const fault = faults.take(route, body);
    if (fault?.delay) await (typeof fault.delay === 'number' ? pause(fault.delay) : fault.delay);
    if (fault?.answer === 'none') return undefined;
    const isAnswered = fault?.status || fault?.body !== undefined;
    if (fault && isAnswered && fault.answer !== 'lost') {
      if (fault.status === 401 && !fault.code) endToken(world, tokenOf(request.headers));
      return faultAnswer(fault);
    }
    if (!customer && !route.open) throw sessionEnded();
    if (customer) checkIsUp(customer, route);
    const answer = answerOnce(world, request, { route, customer, body }, (notes) =>
      runRoute(world, route, request, { customer, path, body, signal, ...notes }),
    );
    if (fault?.answer !== 'lost') return answer;
    // Refusals get lost too.
    await answer.catch(() => {});
    return isAnswered ? faultAnswer(fault) : undefined;
  };

  const response = await respond().catch((error: unknown) =>
    error instanceof ConnectionLost ? undefined : errorAnswer(error, isChinese),
  );
  record({
    endpoint: route.key,
    method: route.method,
    customer: customer?.id,
    status: response?.status ?? 0,
  });
  if (!response) throw new ConnectionLost();
  return response;
}
