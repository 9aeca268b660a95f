import { sendDeposit } from '@/store/account/transferThunks';
import type { PortfolioId } from '@/store/portfolio/slice';
import type { AppThunk } from '@/store/types';
import { getAtPortfolioId } from '@/store/user/selectors';

/** By a store's `dispatch`, the account whose first deposit is recorded: the step can be left and opened again. */
const recorded = new WeakMap<object, PortfolioId>();

/** `sendDeposit` for a step of the onboarding, which records none when it is repeated. */
export const sendFirstDeposit =
  (...[portfolioId, deposit, done, failed]: Parameters<typeof sendDeposit>): AppThunk =>
  (dispatch, getState) => {
    const account = deposit.isAt ? getAtPortfolioId(getState()) : portfolioId;
    if (account && recorded.get(dispatch) === account) return done();
    const onRecorded = () => {
      if (account) recorded.set(dispatch, account);
      done();
    };
    dispatch(sendDeposit(portfolioId, deposit, onRecorded, failed));
  };
