import type { PriceTick, PriceTicks } from '@/store/prices/slice';
import { events } from '@backend/http/events';
import { type Call, service } from '@backend/http/service';
import { customerOfSession } from '@backend/http/session';
import type { World } from '@backend/world';
import { accountOf, positionsPot } from '@backend/world/brokerage/accounts';
import { contents } from '@backend/world/core/ledger';
import { random } from '@backend/world/core/random';
import type { Customer } from '@backend/world/customer/customers';
import { followedContracts } from '@backend/world/market/followedContracts';
import { findContract, type OptionContract, optionQuote } from '@backend/world/market/options';
import { securityQuote } from '@backend/world/market/prices';
import { allSecurities } from '@backend/world/market/securities';

const { get } = service('zentik');

/** Those that the customer holds or is looking at. */
function contractsOf(world: World, customer: Customer): OptionContract[] {
  const { chain, chosen } = followedContracts(world, customer.id);
  const held = customer.brokeragePortfolioId
    ? contents(world, positionsPot(accountOf(world, customer)))
    : [];
  return [...held.map(([id]) => findContract(id)), ...chain, chosen].filter(
    (contract) => contract !== undefined,
  );
}

/** One message can't hold two prices of a security, so those outside market hours go apart. */
function ticksOf(world: World, customer: Customer): [regular: PriceTick[], outside: PriceTick[]] {
  const regular: PriceTick[] = [];
  const outside: PriceTick[] = [];
  for (const { id, ticker: s, country: c } of allSecurities) {
    const { price, time, lastClose: lp, outside: other } = securityQuote(world, id);
    regular.push({ s, c, cp: price, lp, t: time });
    if (other) outside.push({ s, c, cp: other.price, lp, t: other.time, iom: true });
  }
  for (const contract of contractsOf(world, customer)) {
    const { price, time, lastClose } = optionQuote(world, contract);
    regular.push({ s: contract.ticker, c: 'US', cp: price, lp: lastClose, t: time });
  }
  return [regular, outside];
}

/** All prices at first, afterwards those that have changed, as long as the session lasts. */
const stream = ({ world, signal, headers }: Call, ticks: () => PriceTick[][]) =>
  events(signal, (send, close) => {
    const sent = new Map<string, PriceTick>();
    const sendChanged = () => {
      if (!customerOfSession(world, headers)) return close();
      for (const group of ticks()) {
        const changed: PriceTicks = {};
        for (const tick of group) {
          const id = `${tick.s}:${tick.c}`;
          const key = tick.iom ? `${id}:outside` : id;
          const last = sent.get(key);
          if (last?.cp === tick.cp && last.lp === tick.lp) continue;
          sent.set(key, tick);
          changed[id] = tick;
        }
        if (Object.keys(changed).length > 0) send(changed, String(world.clock.now()));
      }
    };
    sendChanged();
    return world.clock.watch(sendChanged);
  });

get('REAL_TIME_TICKS', (call) => stream(call, () => ticksOf(call.world, call.customer)));

/** For the developer menu: every price moves each second, whatever the market does. */
get('DUMMY_TICKS', (call) =>
  stream(call, () => {
    const { world, customer } = call;
    const t = world.clock.now();
    const [regular] = ticksOf(world, customer);
    return [
      regular.map((tick) => {
        const move = 1 + (random(world.seed, tick.s, Math.floor(t / 1000)) - 0.5) / 50;
        return { ...tick, t, cp: Number((tick.cp * move).toFixed(3)) };
      }),
    ];
  }),
);
