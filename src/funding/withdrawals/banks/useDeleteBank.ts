import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { follow } from '@/app/request/follow';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { getInstructionsFromBank } from '@/funding/recurring/store/standingInstructionsSelectors';
import { useTranslations } from '@/localisation/context';
import { useDescribeTerms } from '@/shared/funding/useDescribeTerms';
import { useDescribeTransfers } from '@/shared/funding/useDescribeTransfers';
import { fetchBankDetail, updateBankDetail } from '@/store/account/bankThunks';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { reloadPlace } from '@/store/reloadPlace';
import type { AppThunk } from '@/store/types';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetails } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';

import { getPayoutPortfolioNames, loadPayoutPortfolios } from './payoutPortfolios';

interface Question {
  isVisible: boolean;
  /** Stays while the question leaves, so that its text does. */
  bankDetail: BankAccount | null;
  /** Dividends may go to it, but which ones couldn't be found out. */
  isUnsure?: boolean;
  /** The same of recurring transfers from it. */
  areTransfersUnsure?: boolean;
}

/** Asks before an account is deleted, and says which dividends go to it and which transfers come from it. */
export function useDeleteBank(onDeleted?: () => void) {
  const dispatch = useAppDispatch();
  const strings = useTranslations();
  const portfolios = useAppSelector(getPortfolios);
  const { isEgiroEnabled } = useEgiroEnabled();
  const loading = useSubmit();
  const { submit, isSubmitting } = useSubmit();
  const [question, setQuestion] = useState<Question>({ isVisible: false, bankDetail: null });
  const { isVisible, bankDetail, isUnsure = false, areTransfersUnsure = false } = question;
  const portfolioNames = bankDetail ? getPayoutPortfolioNames(portfolios, bankDetail) : [];
  const isPayoutBank = isUnsure || portfolioNames.length > 0;
  const transfers = useAppSelector((state) =>
    getInstructionsFromBank(state, bankDetail?.accountNumber),
  );
  const hasTransfers = areTransfersUnsure || transfers.length > 0;
  const describeTransfers = useDescribeTransfers();
  const termsText = useDescribeTerms('bankId', bankDetail?.id);
  const banks = useAppSelector(getUserBankDetails);
  const isLast = banks?.every(
    ({ id, fundSource }) => id === bankDetail?.id || fundSource !== bankDetail?.fundSource,
  );
  const isAwaitingMoney = banks?.find(({ id }) => id === bankDetail?.id)?.isAwaitingMoney;
  const hide = () => setQuestion({ ...question, isVisible: false });

  const askToDelete = (bank: BankAccount) => {
    const isUnknown = (load: (done: () => void, failed: () => void) => AppThunk) =>
      new Promise<boolean>((tell) => {
        dispatch(
          load(
            () => tell(false),
            () => tell(true),
          ),
        );
      });
    loading.submitSteps(
      () =>
        Promise.all([
          isUnknown((done, failed) => loadPayoutPortfolios(bank, done, failed)),
          // Money is collected from linked accounts only.
          isEgiroEnabled &&
            isUnknown((done, failed) => follow(getStandingInstructionDetails(), done, failed)),
          // Money may have been sent there since, or have arrived.
          isUnknown((done, failed) => follow(fetchBankDetail(), done, failed)),
        ]),
      {
        lookAt: null,
        onDone: ([arePayoutsUnknown, areTransfersUnknown]) =>
          setQuestion({
            isVisible: true,
            bankDetail: bank,
            isUnsure: arePayoutsUnknown && bank.payoutDefault,
            areTransfersUnsure: areTransfersUnknown,
          }),
      },
    );
  };
  const confirm = () => {
    hide();
    if (!bankDetail) return;
    submit(
      (done, failed) => dispatch(updateBankDetail({ deleted: true }, bankDetail.id, done, failed)),
      {
        lookAt: 'account',
        onDone: () => {
          const { delete_bank_detail_success_text } = strings.brand_refresh.bank_details_screen;
          showToast(delete_bank_detail_success_text, { type: 'success' });
          // Those dividends are reinvested from now on, and those terms wait for another instruction.
          if (isPayoutBank || termsText) dispatch(reloadPlace('portfolios'));
          if (hasTransfers) dispatch(catchUp(getStandingInstructionDetails()));
          if (isEgiroEnabled) dispatch(fetchEgiroMandateBanks());
          onDeleted?.();
        },
      },
    );
  };

  return {
    askToDelete,
    /** Either finds out what to ask, or deletes. */
    isBusy: loading.isSubmitting || isSubmitting,
    bankDetail,
    portfolioNames,
    /**
     * Why it has to stay for now, and what goes with the account: the last way out for money, payouts of terms, and the
     * recurring transfers from it.
     */
    endingText:
      [
        isAwaitingMoney && strings.bank_accounts.awaiting_text,
        isLast && strings.bank_accounts.last_text,
        termsText,
        hasTransfers && describeTransfers(strings.bank_accounts.ending_text, transfers),
      ]
        .filter(Boolean)
        .join('\n') || undefined,
    /** One of the two questions is open. */
    isAsking: isVisible && !isPayoutBank,
    isAskingForPayouts: isVisible && isPayoutBank,
    confirm,
    cancel: hide,
  };
}
