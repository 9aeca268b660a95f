import { useState } from 'react';

import { getReferralHistoryDetails } from '@/store/account/referralThunks';
import { useAppDispatch } from '@/store/hooks';

import { useAddPromoCode } from './useAddPromoCode';

interface CodeEntrySettings {
  /** A code that the customer brings along. */
  start?: string;
  /** For what the screen logs. */
  onOutcome: (result: 'success' | 'failure', message?: string) => void;
}

/** A code in its field, and what became of it. The outcome belongs to the code that is shown. */
export function useCodeEntry({ start = '', onOutcome }: CodeEntrySettings) {
  const dispatch = useAppDispatch();
  const promo = useAddPromoCode();
  const [typed, setTyped] = useState(start);
  const [reward, setReward] = useState('');
  const code = typed.trim();

  const change = (text: string) => {
    if (promo.isApplyingPromoCode) return;
    setTyped(text);
    promo.setErrorApplyCode('');
    promo.setIsApplyCodeSuccess(false);
  };
  const refreshHistory = () => void dispatch(getReferralHistoryDetails());
  const apply = () => {
    promo.setErrorApplyCode('');
    promo.applyPromoCode(
      code,
      (message = '') => {
        setReward(message);
        onOutcome('success', message);
        refreshHistory();
      },
      (message) => {
        onOutcome('failure', message);
        // The answer was lost: the history tells whether the code was taken.
        if (!message) refreshHistory();
      },
    );
  };
  return {
    typed,
    change,
    apply,
    error: promo.errorApplyCode,
    /** What the applied code brings. */
    reward: promo.isApplyCodeSuccess ? reward : '',
    isApplying: promo.isApplyingPromoCode,
    isApplied: promo.isApplyCodeSuccess,
    canApply: code !== '' && !promo.isApplyingPromoCode && !promo.isApplyCodeSuccess,
  };
}
