import type { Load, LoadOptions } from '@/app/request/useLoad';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import type { AppThunk } from '@/store/types';
import { selectIsAccountKnown } from '@/store/user/selectors';

import { fetchAccountData } from './useAccountData';

/**
 * `useStoreLoad` for what belongs to the brokerage account. A link may open a screen before the account is known, or
 * for a customer who has none: it waits for the account, and asks nothing without one.
 */
export function useAccountLoad(
  fetch: AppThunk,
  { isEnabled = true, ...options }: LoadOptions = {},
): Load {
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  const isKnown = useAppSelector(selectIsAccountKnown);
  const isAwaited = isEnabled && !hasAccount && !isKnown;
  // The home asks too, but its failure and its retry lie hidden under this screen.
  const account = useStoreLoad(fetchAccountData, { isEnabled: isAwaited });
  const load = useStoreLoad(fetch, { ...options, isEnabled: isEnabled && hasAccount });
  return isAwaited ? { ...account, isLoading: !account.hasFailed } : load;
}
