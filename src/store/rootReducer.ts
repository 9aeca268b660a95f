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
import { deviceInfoReducer, getATTStatus } from '@/services/device/deviceInfoSlice';
import { diyBundlesReducer } from '@/trade/baskets-stories/store/bundlesSlice';
import { atStoriesReducer } from '@/trade/baskets-stories/store/storiesSlice';
import { discoverReducer } from '@/trade/discover/store/discoverSlice';
import { newsReducer } from '@/trade/discover/store/newsSlice';
import { watchlistsReducer } from '@/trade/holdings-watch/store/slice';
import { atRecurringReducer } from '@/trade/orders/store/slice';
import { stocksReducer } from '@/trade/security/store/slice';
import { portfolioDataReducer } from '@/wealth/catalogue/store/slice';

import { logout, resetAppAction, resetAppWithUser } from './actions';
import { portfolioReducer } from './portfolio/slice';
import { priceReducer } from './prices/slice';
import { atPortfolioReducer } from './trade-account/slice';
import { atHomeReducer } from './trade-home/slice';
import { atUserReducer, initialState as tradeUserState } from './trade-user/slice';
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

export type SliceKey = Extract<keyof RootState, string>;

/** Outlive the app's run. A slice that isn't named here starts afresh with each. */
export const persisted: SliceKey[] = [
  'appReducer',
  'initReducer',
  'userReducer',
  'urlReducer',
  'clientInfoReducer',
  'deviceInfoReducer',
  'atUserReducer',
  'standingInstruction',
  'portfolioReducer',
  'educationReducer',
  'atStoriesReducer',
  'kidsReducer',
  'goalReducer',
  'oneovraReducer',
  'egiroReducer',
];

/** Belong to the phone. A slice that isn't named here goes with the customer, without doing anything for it. */
const ofThePhone: SliceKey[] = [
  'appReducer',
  'clientInfoReducer',
  'initReducer',
  'urlReducer',
  'uiReducer',
];

const pick = (state: RootState, ...keys: SliceKey[]): Partial<RootState> =>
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
  if (resetAppWithUser.match(action)) return pick(state, ...ofThePhone);
  if (logout.match(action))
    return {
      ...pick(state, ...ofThePhone),
      // The phone keeps its consent to tracking, but not what the customer enrolled it with.
      deviceInfoReducer: { deviceInfo: { iosATTStatus: getATTStatus(state) } },
      // The segment is the phone's part in an experiment, not the customer's.
      atUserReducer: {
        ...tradeUserState,
        tradeBannerSegment: state.atUserReducer.tradeBannerSegment,
      },
    };
  return state;
}

export const rootReducer: Reducer<RootState> = (state, action) =>
  slices(state && keptBy(action, state), action);
