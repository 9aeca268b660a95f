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
import { sum } from '@/utils/decimal';

import type { Period } from './periods';

export interface ChangeProps {
  label: string;
  change: number;
  percent?: number;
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
  /** The period also has the account's first day, before which there was nothing. */
  isSinceOpening: boolean;
  /** The day under the finger, which takes the place of today. */
  day?: NavPoint;
  Change: ComponentType<ChangeProps>;
  changesStyle: StyleProp<ViewStyle>;
}

/** What the return since `start` is counted from: money that was moved is none. Some services don't tell of it. */
function getBase(start: NavPoint | undefined, paidIn: number | undefined, isSinceOpening: boolean) {
  if (typeof start?.paidIn !== 'number' || typeof paidIn !== 'number') return undefined;
  return sum(isSinceOpening ? [paidIn] : [paidIn, start.value, -start.paidIn]).toNumber();
}

/** The account's value and how it has changed. Of the graph's block only this redraws with the prices. */
export function LiveValue({
  currency,
  period,
  start,
  end,
  isSinceOpening,
  day,
  Change,
  changesStyle,
}: LiveValueProps) {
  const { portfolio_screen: texts, home_screen } = useActTranslations();
  const worth = usePortfolioWorth(currency);
  const value = day?.value ?? worth.value;
  const paidIn = (day ?? end)?.paidIn;
  const base = getBase(start, paidIn, isSinceOpening);
  const overPeriod = base !== undefined && calculateHoldingsData(value, base);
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
              base > 0 && start?.paidIn === paidIn ? overPeriod.overallReturnPercent : undefined
            }
            currency={currency}
            alignEnd
          />
        )}
      </View>
    </View>
  );
}
