import { useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import type { BankChoiceParams } from '@/funding/withdrawals/banks/params';
import { useTranslations } from '@/localisation/context';
import { asPayoutBank } from '@/shared/funding/payoutBank';
import { updateBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch } from '@/store/hooks';
import type { BankAccount } from '@/store/user/records';
import { showToast } from '@/ui/feedback/showToast';
import { useDelay } from '@/ui/hooks/useDelay';

/** Time to read that the choice is saved. */
const TOAST_TIME = 1000;

/** One account out of several: for the money at maturity, or else for all payouts. */
export function useBankSelection(
  banks: readonly BankAccount[],
  { isMaturityInstruction, maturityWithdrawalBankId, onBankChosen }: BankChoiceParams,
) {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const after = useDelay();
  const texts = useTranslations().brand_refresh.bank_details_screen;
  const { submit, isSubmitting } = useSubmit();
  const [chosenId, choose] = useState<number>();

  // An account that was added meanwhile is the one that the customer came for.
  const [known, setKnown] = useState(banks);
  if (banks.length !== known.length) {
    const added = banks.find(({ id }) => !known.some((bank) => bank.id === id));
    setKnown(banks);
    if (added && known.length > 0) choose(added.id);
  }

  const current = banks.find(({ id, payoutDefault }) =>
    isMaturityInstruction ? id === maturityWithdrawalBankId : payoutDefault,
  );
  const onlyOne = banks.length === 1 ? banks[0] : undefined;
  const chosen = banks.find(({ id }) => id === chosenId) ?? current ?? onlyOne;

  const confirm = () => {
    if (!chosen) return;
    if (isMaturityInstruction) {
      onBankChosen?.run(chosen.id);
      after(0, goBack);
      return;
    }
    submit(
      (done, failed) => dispatch(updateBankDetail(asPayoutBank(chosen), chosen.id, done, failed)),
      {
        // The same choice can be sent twice.
        lookAt: null,
        staysBusy: true,
        onDone: () => {
          showToast(texts.add_success_text, { type: 'success' });
          after(TOAST_TIME, goBack);
        },
      },
    );
  };
  return { chosen, choose, confirm, isSaving: isSubmitting };
}
