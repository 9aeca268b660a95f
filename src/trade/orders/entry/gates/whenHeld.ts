import { follow } from '@/app/request/follow';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldingsDictionary } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';

/** Goes on with whether the customer holds a security. */
export const whenHeld =
  (stockId: string, goOn: (isHeld: boolean) => void): AppThunk =>
  (dispatch, getState) => {
    const isHeld = () => Number(selectHoldingsDictionary(getState())[stockId]?.units) > 0;
    if (isHeld()) return goOn(true);
    // An order is filled some seconds after the holdings were last loaded. If they don't load, the order form says so.
    dispatch(
      follow(
        fetchHoldings(),
        () => goOn(isHeld()),
        () => goOn(true),
      ),
    );
  };
