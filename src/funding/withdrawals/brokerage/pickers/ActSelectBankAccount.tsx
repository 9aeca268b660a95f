/*
 * Lists the customer's bank accounts in a bottom sheet so that one can be picked for a withdrawal.
 * The accounts come from the store and pass through getReceivingBanks before they are shown. The
 * sheet keeps no state: the parent owns its visibility and the chosen ID, and learns of a choice
 * through the callbacks. The list scrolls within a fixed height, with the button for a new account
 * at its end.
 */
import { View } from 'react-native';

import { AddNewButton } from '@/funding/withdrawals/shared/AddNewButton';
import { useActTranslations } from '@/localisation/context';
import { getBankTitle } from '@/shared/funding/describeBank';
import { useAppSelector } from '@/store/hooks';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetailsByAccountId } from '@/store/user/selectors';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ScrollWithIndicator } from '@/ui/modals/ScrollWithIndicator';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';

import { getReceivingBanks } from './receivingBanks';

interface ActSelectBankAccountProps {
  /**
   * Changes only through the parent, which has to set it to false when onDismiss is called.
   */
  visibility: boolean;
  /** Of the account that is chosen now. */
  userAccountId: number | undefined;
  onDismiss: () => void;
  /**
   * Called without onDismiss, so the parent decides whether the sheet closes before the new
   * account is added.
   */
  onAddNew: () => void;
  /**
   * Receives the whole account record, also when the row pressed is the one already chosen.
   */
  selectAccount: (account: BankAccount) => void;
}

/** The choice of the account that receives a withdrawal. */
export function ActSelectBankAccount({
  visibility,
  userAccountId,
  onDismiss,
  onAddNew,
  selectAccount,
}: ActSelectBankAccountProps) {
  const texts = useActTranslations().fund_withdrawal_screen.change_bank_modal;
  const accounts = getReceivingBanks(useAppSelector(getUserBankDetailsByAccountId));
  return (
    <ZUIBottomSheetModal
      propagateSwipe
      isVisible={visibility}
      title={texts.caption}
      onDismiss={onDismiss}
    >
      <View style={{ height: 288 }}>
        <ScrollWithIndicator theme="light">
          <RadioGroup aria-label={texts.caption}>
            {accounts.map((account) => (
              <RadioRow
                key={account.id}
                title={getBankTitle(account)}
                caption={account.accountNumber}
                isSelected={account.id === userAccountId}
                onPress={() => {
                  // The sheet is told to close before the choice is reported, so whatever the
                  // parent does in selectAccount comes after its dismissal.
                  onDismiss();
                  selectAccount(account);
                }}
              />
            ))}
          </RadioGroup>
          <AddNewButton title={texts.add_new_cta} onPress={onAddNew} />
        </ScrollWithIndicator>
      </View>
    </ZUIBottomSheetModal>
  );
}
