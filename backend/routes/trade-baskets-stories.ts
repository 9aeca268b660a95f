import { GOTO_LINKS } from '@/constants/links';
import { ActRoutes } from '@/constants/routes';
import { ExchangeEnum } from '@/constants/trade';
import type { StoryItem } from '@/trade/baskets-stories/store/storiesSlice';
import { stories } from '@backend/fixtures/stories';
import { ownAccount } from '@backend/http/own';
import { listOf, number, oneOf, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { type Call, service } from '@backend/http/service';
import { drawBanner } from '@backend/pages/banner';
import { accountOf } from '@backend/world/brokerage/accounts';
import {
  addBundle,
  changeBundle,
  findBundle,
  removeBundle,
} from '@backend/world/brokerage/bundles';
import { marketStory, portfolioStory } from '@backend/world/brokerage/dailyPulse';

const { get, post, put, del } = service('tavrel');

get('STORIES', ({ web }): StoryItem[] =>
  stories.map(({ id, title, pages }) => ({
    id,
    title,
    thumbnailUrl: web(`/media/scene-${id}-tile.svg`),
    read: false,
    count: pages.length,
    stories: pages.map(({ cta }, index) => ({
      id: `${id}-${index}`,
      read: false,
      imageUrl: web(`/stories/${id}/${index}`),
      ...(cta && { ctaText: cta.text, link: cta.link, type: 'REDIRECTION', color: 'BLUE' }),
    })),
  })),
);

get('DAILY_PULSE_STORIES', ({ world, customer, web }): StoryItem[] => [
  ...(customer.brokeragePortfolioId
    ? portfolioStory(world, accountOf(world, customer), GOTO_LINKS[ActRoutes.PORTFOLIO_SCREEN])
    : []),
  marketStory(world, web),
]);

service('web').get(
  '/stories/{{id}}/{{index}}',
  ({ path }) => {
    const page = stories.find(({ id }) => id === path.id)?.pages[Number(path.index)];
    if (!page) throw refuse(0, 'There is no such page.', { status: 404 });
    return new Response(drawBanner(page, 'page'), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' },
    });
  },
  { open: true },
);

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
