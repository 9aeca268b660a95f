import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { usePortfolioWorth } from '@/store/prices/usePortfolioWorth';
import type { NavPoint } from '@/store/trade-account/slice';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { ValueFigure } from './portfolio/ValueFigure';

export const portfolioValueTestIds = addPackage({
  PRICE_CONTAINER: 'price_container',
  PRICE_TEXT: 'price_text',
});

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
  return (
    <View testID={portfolioValueTestIds.PRICE_CONTAINER}>
      <ValueFigure
        value={day?.value ?? value}
        currency={currency}
        testID={portfolioValueTestIds.PRICE_TEXT}
      />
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

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 24,
    marginTop: spacing.s1,
  },
}));
