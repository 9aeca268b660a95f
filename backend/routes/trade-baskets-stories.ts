import { ExchangeEnum } from '@/constants/trade';
import { ownAccount } from '@backend/http/own';
import { listOf, number, oneOf, read, text } from '@backend/http/read';
import { type Call, service } from '@backend/http/service';
import {
  addBundle,
  changeBundle,
  findBundle,
  removeBundle,
} from '@backend/world/brokerage/bundles';

const { post, put, del } = service('tavrel');

const ticker = (value: unknown) => read(value, { symbol: text, country: text }).symbol;

function readBundle(call: Call) {
  const { portfolioId, composition, ...fields } = read(call.body, {
    portfolioId: text,
    name: text,
    composition: listOf((part) => read(part, { ticker, percentage: number })),
    exchange: oneOf(Object.values(ExchangeEnum)),
  });
  const shares = composition.map((part) => [part.ticker, part.percentage]);
  const account = ownAccount(call, portfolioId).id;
  return { account, bundle: { ...fields, composition: Object.fromEntries(shares) } };
}

post('CREATE_BUNDLE', (call) => {
  const { account, bundle } = readBundle(call);
  return { basketIdentifier: addBundle(call.world, account, bundle).identifier };
});

put('UPDATE_BUNDLE', (call) => {
  const { account, bundle } = readBundle(call);
  const { basketIdentifier } = call.path;
  changeBundle(findBundle(call.world, account, basketIdentifier), bundle);
  return { basketIdentifier };
});

del('DELETE_BUNDLE', (call) => {
  const { world, query, path } = call;
  const account = ownAccount(call, read(query, { portfolioId: text }).portfolioId).id;
  removeBundle(world, account, findBundle(world, account, path.basketIdentifier));
});
