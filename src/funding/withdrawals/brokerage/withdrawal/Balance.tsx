import { View } from 'react-native';

import { NO_OF_DECIMAL } from '@/constants/money';
import type { WalletCurrencyEnum } from '@/constants/trade';
import { formatCurrencyAmount, truncateDecimals } from '@/localisation/amounts';
import { interpolate } from '@/localisation/interpolate';
import type { Translations } from '@/localisation/strings';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface BalanceProps {
  currency: WalletCurrencyEnum;
  balance: number | undefined;
  handleWithdrawAllBalance: (balance: number) => void;
  strings: Translations['at']['fund_withdrawal_screen'];
  isWealthTransfer: boolean;
}

/** What can be taken out, and the short way to take all of it. */
export function Balance({
  currency,
  balance = 0,
  handleWithdrawAllBalance,
  strings,
  isWealthTransfer,
}: BalanceProps) {
  const styles = useStyles();
  const split = useSplit();
  const available = truncateDecimals(balance, NO_OF_DECIMAL.WALLET_AMOUNT);
  return (
    <View style={[split.row, styles.row]}>
      <ZUITextView variant="Body2-Reg" testID={testIds.BALANCE} style={split.start}>
        {interpolate(strings.currency_balance_with_amount_text, {
          currency,
          balance: formatCurrencyAmount(available, currency),
        })}
      </ZUITextView>
      <ZUITextButton
        upperCase
        disabled={available === 0}
        testID={testIds.WITHDRAW_ALL_CTA}
        onPress={() => handleWithdrawAllBalance(available)}
      >
        {isWealthTransfer ? strings.transfer_all_cta : strings.withdraw_all_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(() => ({ row: { minHeight: 44 } }));
