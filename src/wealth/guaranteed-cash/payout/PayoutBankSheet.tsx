import { useSubmit } from '@/app/product/useSubmit';
import { useTranslations } from '@/localisation/context';
import { describeBank } from '@/shared/funding/describeBank';
import { asPayoutBank, holderOf } from '@/shared/funding/payoutBank';
import { updateBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserBankDetails } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';
import { SelectionSheet, type SheetProps } from '@/ui/sheets/SelectionSheet';

/** Outside Singapore, the payout bank is chosen without leaving the portfolio. */
export function PayoutBankSheet({
  isVisible,
  onDismiss,
  onChosen,
}: SheetProps & { onChosen: () => void }) {
  const dispatch = useAppDispatch();
  const { general, portfolio, settings_screen } = useTranslations();
  const accounts = useAppSelector(getUserBankDetails) ?? [];
  const { submit, isSubmitting } = useSubmit();

  const choose = (accountId: number) => {
    const account = accounts.find(({ id }) => id === accountId);
    if (!account) return;
    submit(
      (done, failed) => dispatch(updateBankDetail(asPayoutBank(account), accountId, done, failed)),
      {
        lookAt: null,
        onDone: () => {
          const text = settings_screen.bank_details_section.add_success_text;
          showToast(text, { type: 'success', showInfoIcon: true });
          onChosen();
        },
        // The sheet stays, for another try.
        onRefused: () => {},
      },
    );
  };
  return (
    <SelectionSheet
      isVisible={isVisible}
      title={portfolio.dividend_option.choose_bank_text}
      choices={accounts.map((account) => ({
        value: account.id,
        label: describeBank(account),
        subText: holderOf(account),
      }))}
      initial={accounts.find(({ payoutDefault }) => payoutDefault)?.id}
      cta={general.confirm_cta}
      isBusy={isSubmitting}
      onSubmit={choose}
      onDismiss={() => !isSubmitting && onDismiss()}
    />
  );
}
