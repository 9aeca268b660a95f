import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { useOnReturn } from '@/app/navigation/useOnReturn';
import { useOnRestored } from '@/app/request/useOnRestored';
import { getStore } from '@/store/access';
import { useAppDispatch } from '@/store/hooks';
import { selectIsMoneyUnderWay } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { refreshHomeMoney, refreshKnown, refreshMoney } from '@/store/refreshMoney';
import { fetchUserInfoData } from '@/store/user/accountThunks';
import { useInterval } from '@/ui/hooks/useInterval';

/** How often to look for what is under way, in milliseconds. */
export const LOOKING_TIME = 30_000;

/**
 * For every page that shows money of managed portfolios. Money moves while nobody looks, so what is known from before is
 * loaded anew when the page opens, whenever the customer comes back to it, and now and then while some is on its way.
 * `portfolioId` for who shows its details.
 */
export function useFreshMoney(portfolioId?: PortfolioId | null) {
  const dispatch = useAppDispatch();
  const refresh = () => dispatch(refreshMoney(portfolioId));
  useOnOpening(refresh);
  useOnReturn(refresh);
  useOnRestored(refresh);
  useMoneyLookOut(isMoneyUnderWay, refresh);
}

function useOnOpening(handler: () => void) {
  const onOpening = useEffectEvent(handler);
  useEffect(() => onOpening(), []);
}

/**
 * The same for the homes, which also show sums and the tier. After a step of the onboarding there is a new home, over
 * what was known before the step.
 */
export function useFreshHome() {
  const dispatch = useAppDispatch();
  const refresh = () => dispatch(refreshHomeMoney);
  useOnOpening(() => dispatch(refreshKnown));
  useOnReturn(refresh);
  useOnRestored(refresh);
  useLookOut(isMoneyUnderWay, refresh);
}

/** A function is asked each time, for what also begins or ends with the clock alone. */
type IsUnderWay = boolean | (() => boolean);

/** A page may be left open overnight, until the day on which a term ends. */
export const isMoneyUnderWay = () => selectIsMoneyUnderWay(getStore().getState());

/** Refreshes now and then while money is on its way, and asks whether it still is. */
export function useMoneyLookOut(isUnderWay: IsUnderWay, refresh: () => void) {
  const dispatch = useAppDispatch();
  useLookOut(isUnderWay, () => {
    // First: what is loaded after the answer "no more" has all of the money.
    dispatch(fetchUserInfoData());
    refresh();
  });
}

/** Refreshes now and then while something is under way that ends without the customer, such as an order. */
export function useLookOut(isUnderWay: IsUnderWay, refresh: () => void) {
  useInterval(
    () => {
      if (AppState.currentState !== 'active') return;
      if (typeof isUnderWay !== 'function' || isUnderWay()) refresh();
    },
    isUnderWay ? LOOKING_TIME : null,
  );
}
