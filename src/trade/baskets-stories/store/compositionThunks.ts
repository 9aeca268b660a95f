import type { Failure } from '@/app/request/apiAction';
import { isUnknown } from '@/app/request/outcome';
import { getStockId, toTicker } from '@/constants/security';
import type { RootState } from '@/store/rootReducer';
import type { AppThunk } from '@/store/types';
import { selectSmartBasketsData } from '@/trade/discover/store/discoverSelectors';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';
import { fetchSmartOrderBasketsV3 } from '@/trade/discover/store/discoverThunks';

import {
  getBundleName,
  getBundleStocks,
  getSecuritiesData,
  getSelectedStocks,
  selectBundleIdentifier,
  selectIsEditingExistingBundle,
} from './bundlesSelectors';
import {
  type BundleSecurities,
  moveSelectedStocksToBundleStocks,
  removeBundleStock,
  setHasEditedData,
} from './bundlesSlice';
import {
  fetchSecuritiesData,
  saveBundle,
  type SavedBundle,
  type SecurityFigures,
  updateSecuritiesData,
} from './bundlesThunks';

/** The cart becomes the bundle. Stocks that were in it before keep their percentages. */
export const takeCartIntoBundle = (): AppThunk => (dispatch, getState) => {
  const before = getBundleStocks(getState()).map((stock) => getStockId(stock));
  const cart = getSelectedStocks(getState()).map((stock) => getStockId(stock));
  const dropped = before.filter((stockId) => !cart.includes(stockId));
  const hasChanged = dropped.length > 0 || cart.length !== before.length;
  if (hasChanged && selectIsEditingExistingBundle(getState())) dispatch(setHasEditedData(true));
  for (const stockId of dropped) dispatch(removeBundleStock(stockId));
  dispatch(moveSelectedStocksToBundleStocks());
};

/** Loads the figures of stocks that have just joined. Beside percentages of the customer's own, theirs start empty. */
export const completeBundle =
  (stockIds: readonly string[]): AppThunk =>
  (dispatch, getState) => {
    const store = (answer: SecurityFigures[]) => {
      const held = getSecuritiesData(getState());
      const securities: BundleSecurities = {};
      for (const stock of getBundleStocks(getState())) {
        const stockId = getStockId(stock);
        const figures = answer.find(
          ({ ticker }) => getStockId(ticker.symbol, ticker.country) === stockId,
        );
        if (!held[stockId] && !stockIds.includes(stockId)) continue;
        securities[stockId] = held[stockId] ?? {
          name: stock.name,
          percentage: '',
          returns: figures?.returns ?? [],
          dividendYieldLtm: figures?.dividendYieldLtm,
        };
      }
      dispatch(updateSecuritiesData(securities));
    };
    dispatch(fetchSecuritiesData(stockIds.map(toTicker), store));
  };

/** Saves the bundle and loads the list anew. Where the answer is lost, the list tells whether it was saved. */
export const saveComposition =
  (onSuccess: (saved: SavedBundle) => void, onFailure: (failure: Failure) => void): AppThunk =>
  (dispatch, getState) => {
    const draft = getState();
    dispatch(
      saveBundle(
        (saved) => {
          dispatch(fetchSmartOrderBasketsV3());
          onSuccess(saved);
        },
        (failure) => {
          const fail = () => onFailure(failure);
          if (!isUnknown(failure)) return fail();
          const look = () => {
            const saved = selectSmartBasketsData(getState())?.find((one) => isSavedAs(draft, one));
            if (saved) onSuccess(saved);
            else fail();
          };
          dispatch(fetchSmartOrderBasketsV3(look, fail));
        },
      ),
    );
  };

function isSavedAs(draft: RootState, basket: SmartBasket) {
  const securities = getSecuritiesData(draft);
  const edited = selectBundleIdentifier(draft);
  return (
    basket.isDiy &&
    (!edited || basket.basketIdentifier === edited) &&
    basket.basketDisplayString === getBundleName(draft).trim() &&
    // Both add up to 100, so neither can hold a further stock.
    basket.composition.every(
      ({ ticker, percentage }) => Number(securities[getStockId(ticker)]?.percentage) === percentage,
    )
  );
}
