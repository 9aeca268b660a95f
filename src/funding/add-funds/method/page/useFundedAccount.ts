import { useLoad } from '@/app/request/useLoad';
import { CURRENCIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { useDepositAccount } from '@/funding/add-funds/method/useDepositAccount';
import type { AddFundsMethodParams } from '@/funding/add-funds/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserBasket } from '@/store/portfolio/basketThunks';
import { getPortfolio, getPortfolios, getUserBasketData } from '@/store/portfolio/selectors';
import type { RootState } from '@/store/rootReducer';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { getPendingPortfolio } from '@/store/user/onboardingSelectors';
import { selectBasketId } from '@/wealth/catalogue/store/basketSelectors';

export type FundedAccount = ReturnType<typeof useFundedAccount>;

/** Who has chosen again during the onboarding may have the former choice open as well. */
function getChosenPortfolio(state: RootState) {
  const chosen = getPendingPortfolio(state);
  return getPortfolios(state).find(({ type }) => !chosen || type === chosen.type);
}

/** What the method page is about, and the details to pay into for it. Callers name as much of it as they know. */
export function useFundedAccount(params: AddFundsMethodParams) {
  const dispatch = useAppDispatch();
  const { isAIFlow = false } = params;
  const isTrade = params.product === ProductEnum.ACTIVE_TRADING;
  // A cash portfolio is paid into like any other.
  const product = isTrade ? ProductEnum.ACTIVE_TRADING : ProductEnum.WEALTH;
  const isPortfolio = !isTrade && !isAIFlow;

  const namedId = params.portfolio?.id ?? params.portfolioId;
  const isOnboarding = params.isOnboarding || params.isOnboardingFlow;
  const stored = useAppSelector((state) =>
    !namedId && isOnboarding ? getChosenPortfolio(state) : getPortfolio(state, namedId),
  );
  const portfolio = isPortfolio ? (stored ?? params.portfolio) : undefined;
  const portfolioType = params.portfolioType ?? portfolio?.type;

  const basketId = useAppSelector(selectBasketId);
  const basketCode = useAppSelector((state) => getUserBasketData(state)?.referenceCode);
  const ownCode = isAIFlow ? basketCode : portfolio?.referenceCode;
  // A portfolio that was made a moment ago isn't in the store yet.
  const lookup = useLoad(
    (done, failed) =>
      dispatch(
        isAIFlow && basketId
          ? getUserBasket(basketId, done, failed)
          : fetchAccountPortfolios(done, failed),
      ),
    { key: [namedId, basketId], isEnabled: !isTrade && !ownCode },
  );

  const account = useDepositAccount({ product, portfolioType });
  const referenceCode = isTrade ? account.details?.accountNumber?.[CURRENCIES.SGD] : ownCode;
  const isMatchable = isTrade || Boolean(ownCode);

  return {
    product,
    isTrade,
    portfolio,
    portfolioType,
    /** Only when there is all that it takes to match a transfer. */
    details: account.details && isMatchable ? { ...account.details, referenceCode } : undefined,
    isLoading: account.isLoading || lookup.isLoading,
    isReferenceMissing: Boolean(account.details) && !isMatchable,
    retry: () => {
      account.retry();
      lookup.retry();
    },
    prefix: isTrade ? ('tr' as const) : ('wl' as const),
    /** The last label of the page's events. */
    unifiedLabel: isOnboarding ? 'onboarding' : 'dashboard',
  };
}
