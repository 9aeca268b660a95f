import { useRef } from 'react';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { SRSAddFundTransferType } from '@/constants/money';
import { Routes } from '@/constants/routes';
import { sendDeposit } from '@/store/account/transferThunks';
import { useAppDispatch } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { reloadPlace } from '@/store/reloadPlace';
import { setSRSDepositAmount } from '@/store/user/slice';

import type { SRSPortfolio } from './params';

export interface SRSDepositTarget {
  portfolio: SRSPortfolio;
  /** The customer has read the success page. */
  onGotIt: () => void;
  /** The answer was lost. The bank may be debited all the same, so the form shouldn't invite another press. */
  onUnknown?: () => void;
}

/** Gives the instruction to debit the SRS account, once, and shows the success page when it is recorded. */
export function useSRSDeposit({
  portfolio: { id, currency },
  onGotIt,
  onUnknown,
}: SRSDepositTarget) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { submit, isSubmitting } = useSubmit();
  const recorded = useRef<number>(undefined);

  function showSuccess(amount: number) {
    recorded.current = amount;
    dispatch(setSRSDepositAmount(null));
    dispatch(reloadPlace('portfolios'));
    navigate(Routes.ADD_FUNDS_SUCCESS, {
      transferType: FundSource.SRS,
      onGotIt: toRouteCallback(onGotIt),
    });
  }

  function deposit(amount: number) {
    // Who finds the way back to the form sees the outcome again, and doesn't pay twice. Another amount is a new deposit.
    if (recorded.current === amount) return showSuccess(amount);
    const body = { amount, transferType: SRSAddFundTransferType.SRS_TRANSFER, currency };
    submit((done, failed) => dispatch(sendDeposit(id, body, done, failed)), {
      lookAt: 'portfolios',
      onDone: () => showSuccess(amount),
      onUnknown,
    });
  }

  return { deposit, isDepositing: isSubmitting };
}
