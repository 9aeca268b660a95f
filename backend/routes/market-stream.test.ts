import { createBackend } from '@backend/index';
import { appOf, logIn, openSession } from '@backend/testing';

import './market-stream';

async function read(backend: ReturnType<typeof createBackend>, path: string, token: string) {
  const headers = { authorization: `Bearer ${token}` };
  const { body } = await backend.fetch(new Request(`http://local/zentik${path}`, { headers }));
  return body?.getReader();
}

async function open(backend: ReturnType<typeof createBackend>, path: string) {
  const reader = await read(backend, path, await openSession(backend, 'mei'));
  return async () => {
    const { value } = (await reader?.read()) ?? {};
    const [, data = ''] = /^data: (.*)$/m.exec(new TextDecoder().decode(value)) ?? [];
    return JSON.parse(data) as Record<string, { cp: number; t: number; iom?: true }>;
  };
}

it('sends all prices first, then what has changed', async () => {
  const backend = createBackend();
  const next = await open(backend, '/prices/stream');
  const first = await next();
  expect(Object.keys(first).length).toBeGreaterThan(70);

  backend.clock.advance('1 second');
  const second = await next();
  expect(second['AAPL:US']?.t).toBe((first['AAPL:US']?.t ?? 0) + 1000);
  // Closed since the morning.
  expect(second).not.toHaveProperty('D05:SG');
});

it('ends with the session', async () => {
  const backend = createBackend();
  const token = await openSession(backend, 'mei');
  const reader = await read(backend, '/prices/stream', token);
  await reader?.read();
  await appOf(backend, token)('LOGOUT_URL', {});
  backend.clock.advance('1 second');
  expect(await reader?.read()).toEqual({ done: true, value: undefined });
});

it('sends prices outside market hours apart', async () => {
  const backend = createBackend({ now: '2026-03-04T22:00:00Z' });
  const next = await open(backend, '/prices/stream');
  expect((await next())['AAPL:US']).toMatchObject({ cp: 240 });
  expect((await next())['AAPL:US']).toMatchObject({ iom: true, t: backend.clock.now() });
});

it('sends the contracts that a customer holds or looks at, and no others', async () => {
  const backend = createBackend();
  const contractsIn = (ticks: object) => Object.keys(ticks).filter((id) => /\d{8}:US/.test(id));
  const lookAt = async (id: string, ticker: string) =>
    (await logIn(backend, id))('OPTIONS_CHAIN', undefined, { query: { ticker, country: 'US' } });
  await lookAt('daniel', 'SPY');
  const next = await open(backend, '/prices/stream');
  expect(contractsIn(await next())).toEqual([
    expect.stringMatching(/^AAPL/),
    expect.stringMatching(/^NVDA/),
  ]);

  const { contracts } = (await lookAt('mei', 'TSLA')).body;
  backend.clock.tick();
  const ticks = await next();
  expect(contractsIn(ticks)).toHaveLength(18);
  expect(ticks[`${contracts[0].ticker}:US`]?.cp).toBe(contracts[0].lastPrice);
});

it('moves every price for the developer menu', async () => {
  const backend = createBackend({ now: '2026-03-07T12:00:00Z' });
  const next = await open(backend, '/prices/lively-stream');
  const first = await next();
  backend.clock.advance('1 second');
  expect(Object.keys(await next())).toEqual(Object.keys(first));
});
