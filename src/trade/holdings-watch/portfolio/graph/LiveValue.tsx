import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { calculateHoldingsData } from '@/store/prices/useLivePortfolioData';
import { usePortfolioWorth } from '@/store/prices/usePortfolioWorth';
import type { NavPoint } from '@/store/trade-account/slice';
import { PORTFOLIO_VALUE_TEST_ID } from '@/trade/holdings-watch/portfolio/testIds';
import { ValueFigure } from '@/trade/holdings-watch/portfolio/ValueFigure';
import { ZUITextView } from '@/ui/text/ZUITextView';

import type { Period } from './periods';

export interface ChangeProps {
  label: string;
  change: number;
  percent?: number;
  /** Right below the figure */
  note?: string;
  currency: string;
  /** The second of two */
  alignEnd?: boolean;
}

interface LiveValueProps {
  currency: string;
  period: Period;
  /** The first and the last point that are drawn */
  start?: NavPoint;
  end?: NavPoint;
  /** The day under the finger, which takes the place of today. */
  day?: NavPoint;
  Change: ComponentType<ChangeProps>;
  changesStyle: StyleProp<ViewStyle>;
}

/** The account's value and how it has changed. Of the graph's block only this redraws with the prices. */
export function LiveValue({
  currency,
  period,
  start,
  end,
  day,
  Change,
  changesStyle,
}: LiveValueProps) {
  const { portfolio_screen: texts, home_screen } = useActTranslations();
  const worth = usePortfolioWorth(currency);
  const value = day?.value ?? worth.value;
  const overPeriod = start && calculateHoldingsData(value, start.value);
  // Money that was moved is no return.
  const includesTransfers = start?.paidIn !== (day ?? end)?.paidIn;
  const transfersNote = includesTransfers ? texts.includes_transfers_text : undefined;
  return (
    <View>
      <ZUITextView variant="Caption1-Reg" color="neutralFixed">
        {day ? getDate(day.date) : texts.current_value_text}
      </ZUITextView>
      <ValueFigure value={value} currency={currency} testID={PORTFOLIO_VALUE_TEST_ID} />
      <View style={changesStyle}>
        {/* It keeps its place, so that the graph doesn't move under the finger. */}
        <View aria-hidden={Boolean(day)} style={day && { opacity: 0 }}>
          <Change
            label={home_screen.today_text}
            change={worth.change}
            percent={worth.changePercent}
            currency={currency}
          />
        </View>
        {overPeriod && (
          <Change
            label={day ? texts.until_day_text : texts.period_texts[period]}
            change={overPeriod.overallReturn}
            percent={
              start.value > 0 && !includesTransfers ? overPeriod.overallReturnPercent : undefined
            }
            // An empty line keeps its place under the finger.
            note={transfersNote ?? (start.paidIn === end?.paidIn ? undefined : ' ')}
            currency={currency}
            alignEnd
          />
        )}
      </View>
    </View>
  );
}
