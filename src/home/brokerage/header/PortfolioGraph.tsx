import { View } from 'react-native';

import { LineGraph } from '@/forms-charts/graph/LineGraph';
import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_HEADER_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import type { NavPoint } from '@/store/trade-account/slice';
import { useOpenHoldings } from '@/trade/holdings-watch/holdings/useOpenHoldings';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useTheme } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

interface PortfolioGraphProps {
  history: readonly NavPoint[];
  /** The day under the finger; nothing once the finger is lifted. */
  onDaySelected: (day?: NavPoint) => void;
}

/** The account's value day by day, under its present value. */
export function PortfolioGraph({ history, onDaySelected }: PortfolioGraphProps) {
  const { colors, spacing } = useTheme();
  const openHoldings = useOpenHoldings();
  const { view_holdings_cta } = useActTranslations().home_screen;
  const points = history.map((day, x) => ({ ...day, x }));
  const ends = [history[0], history.at(-1)].map((day) => getDate(day?.date));
  return (
    <View
      testID={testIds.PORTFOLIO_DETAILS_MODAL}
      style={{ gap: spacing.s2, marginTop: spacing.s3 }}
    >
      <LineGraph
        animated
        points={points}
        dataConfig={{ date: 'x', value: 'value', displayDate: 'date' }}
        color={colors.B07}
        xLabels={ends}
        style={{ height: 120 }}
        onPointSelected={onDaySelected}
      />
      <ZUITextButton
        containerStyle={{ alignSelf: 'flex-start' }}
        onPress={() => {
          logAnalytics(HOME_HEADER_EVENTS.viewHoldingsClick());
          openHoldings();
        }}
      >
        {view_holdings_cta}
      </ZUITextButton>
    </View>
  );
}
