import { View } from 'react-native';

import type { EditBankParams } from '@/funding/withdrawals/banks/params';
import { useMandates } from '@/funding/withdrawals/banks/useMandates';
import { useTranslations } from '@/localisation/context';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useTheme } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { NewBankForm } from './NewBankForm';
import { NewConfirmPayoutBankDeletePopup } from './NewConfirmPayoutBankDeletePopup';
import { NewDeleteBankPopup } from './NewDeleteBankPopup';
import { editBankContainerTestIDs } from './testIds';
import { useEditBank } from './useEditBank';

export function NewEditBankContainer({ bankId }: EditBankParams) {
  const { colors } = useTheme();
  const { general, bank_accounts, brand_refresh } = useTranslations();
  const { bank, isLoading, retry, isSrsFlow, save, isSaving, otpSheet, deletion } =
    useEditBank(bankId);
  const mandateOf = useMandates();
  return (
    <Screen
      product={null}
      title={
        bank?.egiroDetails?.isEgiroLinked
          ? bank_accounts.details_title
          : brand_refresh.bank_details_screen.edit_title_text
      }
      style={{ backgroundColor: colors.materialSurface }}
    >
      <View testID={editBankContainerTestIDs.EDIT_BANK_CONTAINER} style={{ flex: 1 }}>
        {bank ? (
          <NewBankForm
            // A linked account is verified by its first collection.
            bankDetails={{ ...bank, isVerified: mandateOf(bank)?.isVerified ?? bank.isVerified }}
            isSrsFlow={isSrsFlow}
            showSaveBtnLoader={isSaving}
            showDeleteBtnLoader={deletion.isBusy}
            submitCtaText={general.save_cta}
            onSubmit={save}
            // Money of the retirement scheme could go nowhere else.
            onDelete={isSrsFlow ? undefined : () => deletion.askToDelete(bank)}
          />
        ) : isLoading ? (
          <Loader />
        ) : (
          <LoadFailed onRetry={retry} />
        )}
      </View>
      <NewDeleteBankPopup
        isVisible={deletion.isAsking}
        endingText={deletion.endingText}
        onDelete={deletion.confirm}
        onDeleteCancel={deletion.cancel}
      />
      <NewConfirmPayoutBankDeletePopup
        visible={deletion.isAskingForPayouts}
        portfolioNames={deletion.portfolioNames}
        endingText={deletion.endingText}
        onConfirm={deletion.confirm}
        onDismiss={deletion.cancel}
      />
      {otpSheet}
    </Screen>
  );
}
