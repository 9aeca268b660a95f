import { Hono } from 'hono';
import { cors } from 'hono/cors';

import { accounts } from './fixtures/accounts';
import { answerRequest, errorAnswer, type RequestRecord } from './http/answer';
import { ConnectionLost } from './http/connection';
import { control, refuseForeignPages } from './http/control';
import { createFaults } from './http/faults';
import { refusalAnswer, refuse } from './http/refusal';
import { routesInOrder } from './http/service';
import './routes';
import { defaults } from './settings';
import { situations } from './situations';
import { createWorld, type WorldOptions } from './world';
import { checkWorld } from './world/core/check';
import { addNewest } from './world/core/memory';
import './world/invariants';
import { findByEmail, findCustomer } from './world/customer/customers';
import { type Position, putAtStep } from './world/customer/onboarding/position';
import { outbox } from './world/customer/outbox';
import { possessionsOf } from './world/customer/possessions';
import { setPrice } from './world/market/prices';

export type Backend = ReturnType<typeof createBackend>;

function beginWorld(settings: WorldOptions) {
  const world = createWorld(settings);
  for (const {
    customer: { id },
    position,
  } of accounts) {
    const customer = findCustomer(world, id);
    if (customer && position) putAtStep(world, customer, position);
  }
  return world;
}

/** Answers every request that the app sends. `fetch` works in process as well as behind a port. */
export function createBackend(options: Partial<WorldOptions> = {}) {
  const settings = { ...defaults, ...options };
  let world = beginWorld(settings);
  let requests: RequestRecord[] = [];
  const faults = createFaults();
  const record = (request: RequestRecord) => addNewest(requests, request);

  const customer = (id: string) => {
    const found = findCustomer(world, id) ?? findByEmail(world, id);
    if (!found) throw refuse(0, `There is no customer "${id}".`, { status: 404 });
    return found;
  };

  const backend = {
    fetch: async (request: Request): Promise<Response> => app.fetch(request),
    /** Errors, delays and lost connections for the next requests of an endpoint. */
    faults,
    clock: {
      now: () => world.clock.now(),
      set: (time: number | string) => world.clock.set(time),
      advance: (duration: string) => world.clock.advance(duration),
      tick: () => world.clock.tick(),
    },
    prices: {
      /** Moves the price of "AAPL:US" from now on. */
      set: (security: string, price: number) => setPrice(world, security, price),
    },
    /** What the world knows of somebody, by id such as "mei", or by email address. */
    customer,
    /** What they own, have ordered and have moved. */
    possessions: (id: string) => possessionsOf(world, customer(id)),
    /** Names of the rare states that can be switched on. */
    situations: Object.keys(situations),
    /** Switches one on for a customer; what concerns everybody takes any. */
    situation: (name: string, id: string) => {
      const start = situations[name];
      if (!start) throw refuse(0, `There is no situation "${name}".`);
      start(world, customer(id));
    },
    /** Puts somebody at a step of their onboarding, with ordinary answers to those before it. */
    putAtStep: (id: string, position: Position) => putAtStep(world, customer(id), position),
    /** The requests since the last call, as far as they are among the latest. */
    requests: () => {
      const seen = requests;
      requests = [];
      return seen;
    },
    /** The latest mails, SMS, calls and pushes that went out, codes included. */
    outbox: () => outbox(world),
    /** Who can log in, and with what. */
    accounts: () => ({
      accounts: accounts.map(({ shows, customer: { id, email, region } }) => ({
        id,
        email,
        region,
        shows,
      })),
      password: settings.password,
      code: settings.code,
    }),
    /** Throws when something in the world can't be true. */
    check: () => checkWorld(world),
    /** A fresh world, its clock included. */
    reset: () => {
      world = beginWorld(settings);
      faults.clear();
      requests = [];
    },
  };

  const app = new Hono({ strict: false });
  app.use('/control/*', refuseForeignPages);
  app.use(cors({ origin: '*', exposeHeaders: ['etag'] }));
  app.notFound(({ req }) => {
    record({ endpoint: req.path, method: req.method, status: 404 });
    return refusalAnswer(refuse(0, 'There is nothing at this address.', { status: 404 }));
  });
  app.onError((error) => {
    if (error instanceof ConnectionLost) throw error;
    return errorAnswer(error);
  });
  for (const route of routesInOrder()) {
    const path = route.path.replace(/\/?(\?.*)?$/, '').replace(/{{(\w+)}}/g, ':$1');
    app.on(route.method, `/${route.service}${path}`, (context) =>
      answerRequest({ world, faults, record }, route, context.req.raw, context.req.param()),
    );
  }
  app.route('/control', control(backend));
  return backend;
}
