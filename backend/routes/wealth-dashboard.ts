import { ownPortfolio } from '@backend/http/own';
import { oneOf, read, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { futureValuePage, noFutureValuePage } from '@backend/pages/futureValue';
import { videoFile } from '@backend/pages/video';
import { findCustomer } from '@backend/world/customer/customers';
import { openEstate } from '@backend/world/customer/estate';
import { readToken } from '@backend/world/customer/tokens';
import { composition, feesOf } from '@backend/world/managed/details';
import { currencyOf, portfoliosOf } from '@backend/world/managed/portfolios';
import { projectionOf } from '@backend/world/managed/projection';
import { holdingsAt, navOf, startOf } from '@backend/world/managed/trading';
import { DAY } from '@backend/world/market/hours';

const { get, post, patch } = service('backend');
const site = service('web');

get('COMPOSITION_HISTORY', ({ world, customer, path, query }) => {
  const portfolio = ownPortfolio(world, path.portfolioId);
  const evening = startOf(Date.parse(read(query, { date: text }).date) / DAY + 1) - 1;
  return {
    composition: composition(customer, holdingsAt(world, portfolio, evening)).map(
      ({ displayName, percentage }) => ({
        displayName,
        percentage,
      }),
    ),
  };
});

get('MANAGEMENT_FEE', ({ world, path }) => feesOf(world, ownPortfolio(world, path.portfolioId)));

post('HIDE_PORTFOLIO_FIT_BANNERS', ({ world, path, query }) => {
  const seen = (query.bannerIds ?? '').split(',').map(Number);
  ownPortfolio(world, path.portfolioId).seenMovements.push(...seen);
});

patch('FIRST_LIVE_PORTFOLIO_VIDEO_STATUS', ({ customer, body }) => {
  read(body, { status: oneOf(['SEEN']) });
  customer.showFirstPortfolioLive = false;
});

// A page can't send headers, so the session comes in its address.
site.get(
  '/portfolio/{{portfolioId}}/future-value',
  ({ world, path, query, web }) => {
    const customer = findCustomer(world, readToken(world, 'session', query.token ?? '') ?? '');
    if (!customer) return noFutureValuePage(undefined);
    openEstate(world, customer);
    const portfolio = portfoliosOf(world, customer).find(({ id }) => `${id}` === path.portfolioId);
    const projection = portfolio && projectionOf(world, portfolio, navOf(world, portfolio));
    if (!projection) return noFutureValuePage(customer);
    return futureValuePage(customer, {
      name: portfolio.name,
      currency: currencyOf(portfolio),
      projection,
      firstYear: new Date(world.clock.now()).getUTCFullYear(),
      addFunds: web(`/dashboard/portfolio/${portfolio.id}/add-funds`),
      overview: web(`/dashboard/portfolio/${portfolio.id}/overview`),
    });
  },
  { open: true },
);

for (const language of ['english', 'chinese'] as const)
  site.get(
    `/static/videos/firstPortfolioLive/mobile/${language}.mp4`,
    ({ headers }) => videoFile(language, headers.get('range')),
    { open: true },
  );
