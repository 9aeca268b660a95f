import { follow } from '@/app/request/follow';
import { DIVIDEND_OPTIONS, PORTFOLIO_TYPES } from '@/constants/portfolios';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolios } from '@/store/portfolio/selectors';
import { loadPortfolio } from '@/store/portfolio/thunks';
import type { AppThunk } from '@/store/types';
import { fetchAccountPortfolios } from '@/store/user/accountThunks';
import { selectIsWealthOnboardingCompleted } from '@/store/user/onboardingSelectors';
import type { BankAccount } from '@/store/user/records';
import { getIsIncomePortfolio } from '@/utils/portfolios';

type Bank = Pick<BankAccount, 'payoutDefault' | 'fundSource'>;

const REITS: string[] = [PORTFOLIO_TYPES.REITS, PORTFOLIO_TYPES.REITS100];

/** Only these can pay their dividends out, and only to an account of their own kind. */
const canPayTo = ({ payoutDefault, fundSource }: Bank, portfolio: Portfolio) =>
  payoutDefault &&
  portfolio.fundSource === fundSource &&
  (getIsIncomePortfolio(portfolio.type) || REITS.includes(portfolio.type));

/** The portfolios whose dividends go to this account, as far as their details are there. */
export const getPayoutPortfolioNames = (portfolios: readonly Portfolio[], bank: Bank): string[] =>
  portfolios
    .filter(
      (portfolio) =>
        canPayTo(bank, portfolio) && portfolio.dividendOption === DIVIDEND_OPTIONS.PAYOUT,
    )
    .map(({ name }) => name);

/** Where terms are paid out to stands in the list of portfolios, where dividends go only in the details. */
export const loadPayoutPortfolios =
  (bank: Bank, done: () => void, failed: () => void): AppThunk =>
  (dispatch, getState) => {
    if (!selectIsWealthOnboardingCompleted(getState())) return done();
    const fetchAll: AppThunk = (run) => {
      const fetchDetails = () =>
        getPortfolios(getState())
          .filter((portfolio) => canPayTo(bank, portfolio))
          .forEach(({ id }) => run(loadPortfolio(id)));
      run(fetchAccountPortfolios(fetchDetails, undefined, { showLoader: false }));
    };
    dispatch(follow(fetchAll, done, failed));
  };
