import { ownPortfolio } from '@backend/http/own';
import { oneOf, read, text } from '@backend/http/read';
import { service } from '@backend/http/service';
import { composition, feesOf } from '@backend/world/managed/details';
import { mixOn } from '@backend/world/managed/transactions';
import { DAY } from '@backend/world/market/hours';

const { get, post, patch } = service('backend');

get('COMPOSITION_HISTORY', ({ world, customer, path, query }) => {
  const portfolio = ownPortfolio(world, path.portfolioId);
  const day = Date.parse(read(query, { date: text }).date) / DAY;
  return {
    composition: composition(customer, mixOn(portfolio, day)).map(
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
