import type { Reducer } from '@reduxjs/toolkit';

import * as goal from '@/goals-kids/store/goalSlice';
import * as bundles from '@/trade/baskets-stories/store/bundlesSlice';
import * as stories from '@/trade/baskets-stories/store/storiesSlice';
import * as discover from '@/trade/discover/store/discoverSlice';
import * as news from '@/trade/discover/store/newsSlice';
import * as watchlists from '@/trade/holdings-watch/store/slice';
import * as recurring from '@/trade/orders/store/slice';
import * as stocks from '@/trade/security/store/slice';

import { removeAllAtData } from './actions';
import * as prices from './prices/slice';
import * as tradeAccount from './trade-account/slice';
import * as tradeHome from './trade-home/slice';

const slice = <State extends object>(reducer: Reducer<State>, initialState: State) => ({
  initialState,
  /** What becomes of a slice that holds something of the last customer. */
  after: (action: Parameters<typeof reducer>[1]) =>
    reducer({ ...initialState, planted: 'of the last customer' }, action),
});

const brokerage = {
  atHome: slice(tradeHome.atHomeReducer, tradeHome.initialState),
  atPortfolio: slice(tradeAccount.atPortfolioReducer, tradeAccount.initialState),
  atRecurring: slice(recurring.atRecurringReducer, recurring.initialState),
  atStories: slice(stories.atStoriesReducer, stories.initialState),
  discover: slice(discover.discoverReducer, discover.initialState),
  diyBundles: slice(bundles.diyBundlesReducer, bundles.initialState),
  goal: slice(goal.goalReducer, goal.initialState),
  news: slice(news.newsReducer, news.initialState),
  price: slice(prices.priceReducer, prices.initialState),
  stocks: slice(stocks.stocksReducer, stocks.initialState),
  watchlists: slice(watchlists.watchlistsReducer, watchlists.initialState),
};

test.each(Object.entries(brokerage))('%s goes with the brokerage data', (_, one) => {
  expect(one.after(removeAllAtData())).toEqual(one.initialState);
});
