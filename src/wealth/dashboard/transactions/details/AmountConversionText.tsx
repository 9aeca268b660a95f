/*
 * Writes a currency conversion in one of two forms: the rate as an equation, or the two amounts
 * with an arrow between them. Both go through one local function that picks the text component, so
 * the look is decided in a single place.
 */
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { truncateDecimals } from '@/localisation/amounts';
import { getCurrencySign } from '@/localisation/currencySigns';
import type { ConversionInfo } from '@/store/portfolio/records';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';
import { writeMoney } from '@/wealth/dashboard/transactions/model';

import { testIds } from './testIds';

/**
 * Passed to truncateDecimals as the number of decimals for the rate, which needs more of them than
 * an amount of money.
 */
const RATE_DECIMALS = 6;

interface AmountConversionTextProps extends ConversionInfo {
  /** The rate in place of the two amounts. */
  showFxRate?: boolean;
  /** Without it the text is that of the older screens, whatever variant and colour say. */
  isBrandRefreshed?: boolean;
  textVariant?: TypescaleKey;
  textColor?: ColorName;
}

export function AmountConversionText({
  fromCurrency,
  toCurrency,
  fromAmount,
  toAmount,
  rate,
  showFxRate = false,
  isBrandRefreshed = false,
  textVariant = 'Sub3-Semi',
  textColor = 'B01',
}: AmountConversionTextProps) {
  const styles = useStyles();
  const from = getCurrencySign(fromCurrency);
  // In the older look textVariant and textColor are ignored, so a caller that sets them must set
  // isBrandRefreshed too.
  const write = (text: string) =>
    isBrandRefreshed ? (
      <ZUITextView variant={textVariant} color={textColor}>
        {text}
      </ZUITextView>
    ) : (
      <AppText variant="caption1" color="BT.8">
        {text}
      </AppText>
    );

  // The equation is always for one unit of the source currency, so fromAmount and toAmount play no
  // part in it.
  if (showFxRate)
    return write(
      `${from}1 = ${getCurrencySign(toCurrency)}${truncateDecimals(rate, RATE_DECIMALS)}`,
    );
  // The two sides are formatted differently: fromAmount is put behind its sign just as it comes,
  // while toAmount goes through writeMoney.
  return (
    <View style={styles.line}>
      {write(`${from}${fromAmount}`)}
      <View testID={testIds.RIGHT_ARROW_SECTION}>
        <ZUIIcon source={ArrowRight} size={14} color="B01" />
      </View>
      {write(writeMoney(toCurrency, toAmount))}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
