import { Hono, type MiddlewareHandler } from 'hono';

import type { EndpointKey } from '@/constants/endpoints';
import type { Backend } from '@backend/index';
import type { Position } from '@backend/world/customer/onboarding/position';

import type { Fault } from './faults';

const isOfThisComputer = (address: string) =>
  /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(address);

/**
 * Any page that the developer has open can ask this computer. The browser then names the page as the origin;
 * where the page's own name was pointed at this computer, that name is the host.
 */
export const refuseForeignPages: MiddlewareHandler = async (context, next) => {
  const { origin, host = new URL(context.req.url).host } = context.req.header();
  if (isOfThisComputer(`http://${host}`) && (origin === undefined || isOfThisComputer(origin)))
    return next();
  return context.json({ message: 'Only for this computer.' }, 403);
};

/** For browser tests and the developer menu: what tests in process do with the object itself. */
export function control(backend: Backend) {
  const app = new Hono();
  app.get('/accounts', (context) => context.json(backend.accounts()));
  app.get('/customers/:id', (context) => {
    const id = context.req.param('id');
    return context.json({ ...backend.customer(id), ...backend.possessions(id) });
  });
  app.get('/requests', (context) => context.json(backend.requests()));
  app.get('/outbox', (context) => context.json(backend.outbox()));
  app.get('/situations', (context) => context.json(backend.situations));
  app.get('/clock', (context) => context.json({ now: backend.clock.now() }));
  app.get('/check', (context) => {
    backend.check();
    return context.body(null, 204);
  });

  app.post('/faults', async (context) => {
    const { key, ...fault } = await context.req.json<Fault & { key: EndpointKey }>();
    backend.faults.next(key, fault);
    return context.body(null, 204);
  });
  app.post('/clock', async (context) => {
    const { set, advance } = await context.req.json<{ set?: number | string; advance?: string }>();
    if (set !== undefined) backend.clock.set(set);
    if (advance) backend.clock.advance(advance);
    return context.json({ now: backend.clock.now() });
  });
  app.post('/prices', async (context) => {
    const { security, price } = await context.req.json<{ security: string; price: number }>();
    backend.prices.set(security, price);
    return context.body(null, 204);
  });
  app.post('/situations', async (context) => {
    const { name, customer } = await context.req.json<{ name: string; customer: string }>();
    backend.situation(name, customer);
    return context.body(null, 204);
  });
  app.post('/steps', async (context) => {
    const { customer, ...position } = await context.req.json<Position & { customer: string }>();
    backend.putAtStep(customer, position);
    return context.body(null, 204);
  });
  app.post('/reset', (context) => {
    backend.reset();
    return context.body(null, 204);
  });
  return app;
}
