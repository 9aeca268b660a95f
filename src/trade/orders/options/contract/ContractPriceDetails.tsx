import { View } from 'react-native';

import { HoldingChangeText } from '@/forms-charts/graph/HoldingChangeText';
import {
  formatNumberWithCommas,
  getCurrencySymbol,
  renderTickerPrice,
} from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { DerivativeHolding } from './position';
import { useLivePosition } from './useLivePosition';

/** The value of the position, and under it the day's change of one share's price. */
export function ContractPriceDetails({ option }: { option: DerivativeHolding }) {
  const styles = useStyles();
  const { current_value } = useActTranslations().contract_details_screen;
  const { liveCurrentValue, tickerChange, tickerChangePercent } = useLivePosition(option);
  const symbol = getCurrencySymbol(option.currency);
  const write = (amount: number) =>
    formatNumberWithCommas(renderTickerPrice(Math.abs(amount), option.country));
  const changeColor = tickerChange > 0 ? 'GR02' : 'R02';
  return (
    <View style={styles.block}>
      <ZUITextView variant="Label4-Wide" color="B03" upperCase>
        {current_value}
      </ZUITextView>
      <ZUITextView variant="Price2-Reg" style={styles.figure}>
        <ZUITextView variant="Price4-Reg">
          {liveCurrentValue < 0 ? `-${symbol}` : symbol}
        </ZUITextView>
        {write(liveCurrentValue)}
      </ZUITextView>
      <View style={styles.change}>
        <HoldingChangeText
          showOnlyPercent
          hasBackground
          change={tickerChange}
          changePercent={tickerChangePercent}
        />
        <ZUITextView
          variant="Caption1-Semi"
          color={tickerChange === 0 ? 'B04' : changeColor}
          upperCase
          style={styles.figure}
        >
          {`${symbol}${write(tickerChange)}`}
        </ZUITextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  block: { gap: spacing.s1 },
  change: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  figure: fonts.figures,
}));
