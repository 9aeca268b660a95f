import { useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { useTranslations } from '@/localisation/context';
import { updateBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { reloadPlace } from '@/store/reloadPlace';
import type { BankAccount } from '@/store/user/records';
import { showToast } from '@/ui/feedback/showToast';

import { getPayoutPortfolioNames, loadPayoutPortfolios } from './payoutPortfolios';

interface Question {
  isVisible: boolean;
  /** Stays while the question leaves, so that its text does. */
  bankDetail: BankAccount | null;
  /** Dividends may go to it, but which ones couldn't be found out. */
  isUnsure?: boolean;
}

/** Asks before an account is deleted, and says which portfolios pay their dividends to it. */
export function useDeleteBank(onDeleted?: () => void) {
  const dispatch = useAppDispatch();
  const texts = useTranslations().brand_refresh.bank_details_screen;
  const portfolios = useAppSelector(getPortfolios);
  const { isEgiroEnabled } = useEgiroEnabled();
  const loading = useSubmit();
  const { submit, isSubmitting } = useSubmit();
  const [question, setQuestion] = useState<Question>({ isVisible: false, bankDetail: null });
  const { isVisible, bankDetail, isUnsure = false } = question;
  const portfolioNames = bankDetail ? getPayoutPortfolioNames(portfolios, bankDetail) : [];
  const isPayoutBank = isUnsure || portfolioNames.length > 0;
  const hide = () => setQuestion({ ...question, isVisible: false });

  const askToDelete = (bank: BankAccount) => {
    const ask = (isUnknown: boolean) =>
      setQuestion({ isVisible: true, bankDetail: bank, isUnsure: isUnknown });
    loading.submit((done, failed) => dispatch(loadPayoutPortfolios(bank, done, failed)), {
      lookAt: null,
      onDone: () => ask(false),
      onRefused: () => ask(true),
    });
  };
  const confirm = () => {
    hide();
    if (!bankDetail) return;
    submit(
      (done, failed) => dispatch(updateBankDetail({ deleted: true }, bankDetail.id, done, failed)),
      {
        lookAt: 'account',
        onDone: () => {
          showToast(texts.delete_bank_detail_success_text, { type: 'success' });
          // Those dividends are reinvested from now on.
          if (isPayoutBank) dispatch(reloadPlace('portfolios'));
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
    /** One of the two questions is open. */
    isAsking: isVisible && !isPayoutBank,
    isAskingForPayouts: isVisible && isPayoutBank,
    confirm,
    cancel: hide,
  };
}
