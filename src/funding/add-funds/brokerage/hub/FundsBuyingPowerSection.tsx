import { useState } from 'react';
import { View } from 'react-native';

import type { Currency } from '@/constants/countries';
import { currencySign, formatCurrencyWithNegative } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { useInterestIncomeEnabled } from '@/shared/account/useInterestIncomeEnabled';
import { CashBalanceModal } from '@/shared/cash/CashBalanceModal';
import type { CashBalance } from '@/store/trade-account/slice';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { InterestIncomeRow } from './InterestIncomeRow';
import { testIds } from './testIds';

interface FundsBuyingPowerSectionProps {
  buyingPowerData: CashBalance | undefined;
  reportingCurrency: string | null | undefined;
  onTooltipClick: () => void;
}

/** The account's cash in one figure; its tooltip shows the currencies that it is made up of. */
export function FundsBuyingPowerSection({
  buyingPowerData,
  reportingCurrency,
  onTooltipClick,
}: FundsBuyingPowerSectionProps) {
  const styles = useStyles();
  const { manage_funds_screen: texts, cash_balance_modal } = useActTranslations();
  const canEarnInterest = useInterestIncomeEnabled();
  const [isCashShown, setCashShown] = useState(false);
  const explain = () => {
    setCashShown(true);
    onTooltipClick();
  };

  return (
    <View style={styles.card}>
      <View style={styles.balance}>
        <View style={styles.label}>
          <ZUITextView variant="Body2-Reg" color="B03">
            {texts.buying_power_text}
          </ZUITextView>
          {buyingPowerData && (
            <ToolTipButton aria-label={cash_balance_modal.title_text} onPress={explain} />
          )}
        </View>
        <ZUITextView
          variant="Price2-Reg"
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={testIds.BUYING_POWER}
        >
          {buyingPowerData
            ? formatCurrencyWithNegative(
                currencySign[reportingCurrency as Currency],
                buyingPowerData.totalCashBalance,
              )
            : '–'}
        </ZUITextView>
      </View>
      {canEarnInterest && <InterestIncomeRow />}
      <CashBalanceModal
        isVisible={isCashShown}
        testID={testIds.CASH_BALANCE_MODAL}
        onDismiss={() => setCashShown(false)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    marginHorizontal: spacing.s4,
    overflow: 'hidden',
  },
  balance: { gap: spacing.s1, padding: spacing.s4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
