import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';

import { initReducer } from '@/app/init/store/slice';
import { urlReducer } from '@/app/request/urls/slice';
import { educationReducer } from '@/content/store/slice';
import { egiroReducer } from '@/funding/recurring/store/egiroSlice';
import {
  initialState as standingInstructionState,
  standingInstructionsReducer,
} from '@/funding/recurring/store/standingInstructionsSlice';
import { goalReducer } from '@/goals-kids/store/goalSlice';
import { kidsReducer } from '@/goals-kids/store/kidsSlice';
import { oneovraReducer } from '@/home/store/slice';
import { appReducer } from '@/localisation/store/slice';
import { clientInfoReducer } from '@/services/device/clientInfoSlice';
import { deviceInfoReducer } from '@/services/device/deviceInfoSlice';
import { diyBundlesReducer } from '@/trade/baskets-stories/store/bundlesSlice';
import { atStoriesReducer } from '@/trade/baskets-stories/store/storiesSlice';
import { discoverReducer } from '@/trade/discover/store/discoverSlice';
import { newsReducer } from '@/trade/discover/store/newsSlice';
import { watchlistsReducer } from '@/trade/holdings-watch/store/slice';
import { atRecurringReducer } from '@/trade/orders/store/slice';
import { stocksReducer } from '@/trade/security/store/slice';
import { portfolioDataReducer } from '@/wealth/catalogue/store/slice';

import { resetAppAction, resetAppWithUser } from './actions';
import { portfolioReducer } from './portfolio/slice';
import { priceReducer } from './prices/slice';
import { atPortfolioReducer } from './trade-account/slice';
import { atHomeReducer } from './trade-home/slice';
import { atUserReducer } from './trade-user/slice';
import { uiReducer } from './ui/slice';
import { userReducer } from './user/slice';

const slices = combineReducers({
  appReducer,
  initReducer,
  userReducer,
  uiReducer,
  urlReducer,
  clientInfoReducer,
  deviceInfoReducer,
  atUserReducer,
  standingInstruction: standingInstructionsReducer,
  portfolioReducer,
  portfolioDataReducer,
  priceReducer,
  atHomeReducer,
  atPortfolioReducer,
  discoverReducer,
  stocksReducer,
  newsReducer,
  watchlistsReducer,
  atRecurringReducer,
  diyBundlesReducer,
  educationReducer,
  atStoriesReducer,
  kidsReducer,
  goalReducer,
  oneovraReducer,
  egiroReducer,
});
export type RootState = ReturnType<typeof slices>;

/** Start afresh with each run of the app. */
export const notPersisted: Extract<keyof RootState, string>[] = [
  'uiReducer',
  'portfolioDataReducer',
  'priceReducer',
  'atHomeReducer',
  'atPortfolioReducer',
  'discoverReducer',
  'stocksReducer',
  'newsReducer',
  'watchlistsReducer',
  'atRecurringReducer',
  'diyBundlesReducer',
];

const pick = (state: RootState, ...keys: (keyof RootState)[]): Partial<RootState> =>
  Object.fromEntries(keys.map((key) => [key, state[key]]));

/** What a reset keeps; every slice that isn't in it builds its initial state again. */
function keptBy(action: UnknownAction, state: RootState): Partial<RootState> {
  if (resetAppAction.match(action))
    return {
      ...pick(
        state,
        'appReducer',
        'userReducer',
        'clientInfoReducer',
        'deviceInfoReducer',
        'urlReducer',
        'uiReducer',
        'atUserReducer',
      ),
      standingInstruction: {
        ...standingInstructionState,
        recurringTransferViewed: { ...state.standingInstruction.recurringTransferViewed },
      },
    };
  if (resetAppWithUser.match(action))
    return pick(state, 'appReducer', 'clientInfoReducer', 'initReducer', 'urlReducer', 'uiReducer');
  return state;
}

export const rootReducer: Reducer<RootState> = (state, action) =>
  slices(state && keptBy(action, state), action);
