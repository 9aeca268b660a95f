import type { Reducer } from '@reduxjs/toolkit';

import * as education from '@/content/store/slice';
import * as egiro from '@/funding/recurring/store/egiroSlice';
import * as standingInstructions from '@/funding/recurring/store/standingInstructionsSlice';
import * as goal from '@/goals-kids/store/goalSlice';
import * as kids from '@/goals-kids/store/kidsSlice';
import * as home from '@/home/store/slice';
import * as bundles from '@/trade/baskets-stories/store/bundlesSlice';
import * as stories from '@/trade/baskets-stories/store/storiesSlice';
import * as discover from '@/trade/discover/store/discoverSlice';
import * as news from '@/trade/discover/store/newsSlice';
import * as watchlists from '@/trade/holdings-watch/store/slice';
import * as recurring from '@/trade/orders/store/slice';
import * as stocks from '@/trade/security/store/slice';
import * as catalogue from '@/wealth/catalogue/store/slice';

import { logout, removeAllAtData } from './actions';
import * as portfolio from './portfolio/slice';
import * as prices from './prices/slice';
import * as tradeAccount from './trade-account/slice';
import * as tradeHome from './trade-home/slice';
import * as tradeUser from './trade-user/slice';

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
const others = {
  atUser: slice(tradeUser.atUserReducer, tradeUser.initialState),
  education: slice(education.educationReducer, education.initialState),
  egiro: slice(egiro.egiroReducer, egiro.initialState),
  kids: slice(kids.kidsReducer, kids.initialState),
  oneovra: slice(home.oneovraReducer, home.initialState),
  portfolio: slice(portfolio.portfolioReducer, portfolio.initialState),
  portfolioData: slice(catalogue.portfolioDataReducer, catalogue.initialState),
  standingInstruction: slice(
    standingInstructions.standingInstructionsReducer,
    standingInstructions.initialState,
  ),
};

test.each(Object.entries({ ...brokerage, ...others }))('logout empties %s', (_, one) => {
  expect(one.after(logout())).toEqual(one.initialState);
});

test.each(Object.entries(brokerage))('%s goes with the brokerage data', (_, one) => {
  expect(one.after(removeAllAtData())).toEqual(one.initialState);
});

test('the banner segment belongs to the phone', () => {
  const state = { ...tradeUser.initialState, tradeBannerSegment: 'b' };
  expect(tradeUser.atUserReducer(state, logout()).tradeBannerSegment).toBe('b');
});
