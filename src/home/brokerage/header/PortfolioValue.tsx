import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import {
  getCommaSeparatedNumberWith2DecimalNumber,
  getCurrencySymbol,
} from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import type { NavPoint } from '@/store/trade-account/slice';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';
import { usePortfolioWorth } from './usePortfolioWorth';

interface PortfolioValueProps {
  currency: string;
  /** The day under the finger, which takes the place of today. */
  day?: NavPoint;
}

/** What the account is worth, and how much of it came today. Only this redraws with the prices. */
export function PortfolioValue({ currency, day }: PortfolioValueProps) {
  const styles = useStyles();
  const { today_text } = useActTranslations().home_screen;
  const { value, change, changePercent } = usePortfolioWorth(currency);
  const symbol = getCurrencySymbol(currency);
  const [whole, cents] = getCommaSeparatedNumberWith2DecimalNumber(day?.value ?? value).split('.');
  return (
    <View testID={testIds.PRICE_CONTAINER}>
      <ZUITextView
        variant="Price1-Reg"
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={testIds.PRICE_TEXT}
        style={styles.figure}
      >
        <ZUITextView variant="Price3-Reg">{`${symbol} `}</ZUITextView>
        {whole}
        <ZUITextView variant="Price3-Reg">{`.${cents}`}</ZUITextView>
      </ZUITextView>
      <View style={styles.row}>
        {day ? (
          <ZUITextView variant="Caption1-Reg">{getDate(day.date)}</ZUITextView>
        ) : (
          <>
            <HoldingChangeText
              change={change}
              changePercent={changePercent}
              currencySymbol={symbol}
              hasBackground
              textVariant="Caption1-Semi"
            />
            <ZUITextView variant="Caption1-Reg">{today_text}</ZUITextView>
          </>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  figure: fonts.figures,
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 24,
    marginTop: spacing.s1,
  },
}));
