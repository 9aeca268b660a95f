import { sendDeposit } from '@/store/account/transferThunks';
import type { AppThunk } from '@/store/types';
import { getProfile } from '@/store/user/selectors';
import { updateUserProfile } from '@/store/user/slice';

/** `sendDeposit` for a step of the onboarding, which records none when it is repeated. */
export const sendFirstDeposit =
  (...[portfolioId, deposit, done, failed]: Parameters<typeof sendDeposit>): AppThunk =>
  (dispatch, getState) => {
    // Without a portfolio it is for the customer's mix.
    const account = deposit.isAt ? 'brokerage' : String(portfolioId ?? 'mix');
    if (getProfile(getState()).firstDepositFor === account) return done();
    const onRecorded = () => {
      dispatch(updateUserProfile({ firstDepositFor: account }));
      done();
    };
    dispatch(sendDeposit(portfolioId, deposit, onRecorded, failed));
  };
