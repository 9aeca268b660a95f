import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { AddNewButton } from '@/funding/withdrawals/shared/AddNewButton';
import type { Translations } from '@/localisation/strings';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { useDestinationStyles } from './destinationStyles';
import { testIds } from './testIds';

interface BankDetailsProps {
  bankName: string | undefined;
  accountNumber: string | undefined;
  onChangeAccount: () => void;
  onAddNew: () => void;
  strings: Translations['at']['fund_withdrawal_screen'];
}

/** The bank account that a withdrawal goes to, or the way to a first one. */
export function BankDetails({
  bankName,
  accountNumber,
  onChangeAccount,
  onAddNew,
  strings,
}: BankDetailsProps) {
  const styles = useDestinationStyles();
  const account = [bankName, accountNumber].join(' ');
  return (
    <View>
      <FieldLabel text={strings.withdraw_to_caption} variant="Caption4-Input" />
      {bankName || accountNumber ? (
        <AnimatedRipple
          role="button"
          aria-label={`${strings.withdraw_to_caption}: ${account}`}
          scaleOnPress={false}
          style={styles.field}
          onPress={onChangeAccount}
        >
          <ZUITextView variant="Sub3-Semi" style={styles.text}>
            {account}
          </ZUITextView>
          <ZUIIcon source={CaretDown} size={16} color="B01" testID={testIds.BANK_SELECT_ICON} />
        </AnimatedRipple>
      ) : (
        <AddNewButton
          title={strings.change_bank_modal.add_bank_cta}
          style={styles.field}
          onPress={onAddNew}
        />
      )}
    </View>
  );
}
