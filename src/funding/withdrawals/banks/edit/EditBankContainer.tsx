import { Trash } from '@/forms-charts/icons/Trash';
import { BankPage } from '@/funding/withdrawals/banks/BankPage';
import { BankForm } from '@/funding/withdrawals/banks/form/BankForm';
import { ConfirmPayoutBankDeletePopup } from '@/funding/withdrawals/banks/list/ConfirmPayoutBankDeletePopup';
import { DeleteBankPopup } from '@/funding/withdrawals/banks/list/DeleteBankPopup';
import type { EditBankParams } from '@/funding/withdrawals/banks/params';
import { useTranslations } from '@/localisation/context';
import { getBankTitle } from '@/shared/funding/describeBank';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';

import { useEditBank } from './useEditBank';

const testIDs = addPackage({
  BANK_ACCOUNT_DELETE_CTA: 'bank_account_delete_cta',
  EDIT_BANK_CONTAINER: 'edit_bank_container',
});

export function EditBankContainer({ bankId }: EditBankParams) {
  const { general, brand_refresh } = useTranslations();
  const texts = brand_refresh.bank_details_screen;
  const { bank, isLoading, retry, isSrsFlow, save, isSaving, otpSheet, deletion } =
    useEditBank(bankId);

  const renderDelete = () =>
    bank && (
      <ZUIIconButton
        aria-label={texts.bank_card.delete_cta}
        icon={Trash}
        iconColor="R02"
        hitSlop={12}
        disabled={isSaving}
        testID={testIDs.BANK_ACCOUNT_DELETE_CTA}
        onPress={() => deletion.askToDelete(bank)}
      />
    );
  return (
    <>
      <BankPage
        title={texts.edit_title_text}
        RightComponent={renderDelete}
        testID={testIDs.EDIT_BANK_CONTAINER}
      >
        {bank ? (
          <BankForm
            bankDetails={bank}
            isSrsFlow={isSrsFlow}
            showBtnLoader={isSaving}
            submitCtaText={general.save_cta}
            onSubmit={save}
          />
        ) : isLoading ? (
          <Loader />
        ) : (
          <LoadFailed onRetry={retry} />
        )}
      </BankPage>
      {deletion.isBusy && <Loader withOverlay />}
      <DeleteBankPopup
        isVisible={deletion.isAsking}
        endingText={deletion.endingText}
        bankName={bank && getBankTitle(bank)}
        accountNumber={bank?.accountNumber}
        onDelete={deletion.confirm}
        onDeleteCancel={deletion.cancel}
      />
      <ConfirmPayoutBankDeletePopup
        visible={deletion.isAskingForPayouts}
        portfolioNames={deletion.portfolioNames}
        endingText={deletion.endingText}
        onConfirm={deletion.confirm}
        onDismiss={deletion.cancel}
      />
      {otpSheet}
    </>
  );
}
