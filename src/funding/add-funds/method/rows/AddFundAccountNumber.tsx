import { formatNumberWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { interpolate } from '@/localisation/interpolate';
import { joinSentences } from '@/localisation/text';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { AddFundRow, type AddFundRowProps } from './AddFundRow';

interface AddFundAccountNumberProps extends AddFundRowProps {
  theme?: AppSupportedThemes;
  minAmount?: number;
  addFundsSectionStrings: { currency_disclaimer_text: string; minimum_amount_text: string };
  showCurrencyDisclaimer?: boolean;
}

/** The account number, and under it which currency the account takes. */
export function AddFundAccountNumber({
  theme = 'dark',
  minAmount = 0,
  addFundsSectionStrings: texts,
  showCurrencyDisclaimer = true,
  ...row
}: AddFundAccountNumberProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { currency = '' } = row;
  const sentences = [
    interpolate(texts.currency_disclaimer_text, { currency }),
    minAmount > 0 &&
      interpolate(texts.minimum_amount_text, {
        currency: getCurrencySymbol(currency),
        minAmount: formatNumberWithCommas(minAmount),
      }),
  ];
  return (
    <>
      <AddFundRow {...row} />
      {showCurrencyDisclaimer && (
        <AppText
          variant="caption1"
          color={theme === 'dark' ? getColor('BT.3') : colors.B03}
          style={styles.note}
        >
          {joinSentences(sentences)}
        </AppText>
      )}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ note: { marginTop: spacing.s2 } }));
