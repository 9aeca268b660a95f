import { View } from 'react-native';

import { useActTranslations, useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { MovementFigure } from '@/trade/holdings-watch/portfolio/overview/MovementFigure';
import { UnrealisedPnl } from '@/trade/holdings-watch/portfolio/overview/UnrealisedPnl';
import { useOverviewFigures } from '@/trade/holdings-watch/portfolio/overview/useOverviewFigures';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** What the account is made up of and what it has earned. */
export function PortfolioDetailsSection({ reportingCurrency }: { reportingCurrency: string }) {
  const styles = useStyles();
  const texts = useTranslations().brand_refresh.performance_screen;
  const { portfolio_screen } = useActTranslations();
  const figures = useOverviewFigures(reportingCurrency);
  const amount = (text: string) => (
    <ZUITextView variant="Sub3-Semi" style={styles.figure}>
      {text}
    </ZUITextView>
  );
  const rows = [
    { label: texts.net_invested_text, value: amount(figures.netInvested) },
    { label: texts.cash_text, value: amount(figures.cash) },
    { label: portfolio_screen.pending_balance_text, value: amount(figures.pending) },
    {
      label: portfolio_screen.unrealised_pnl_label_text,
      value: <UnrealisedPnl currency={reportingCurrency} />,
    },
    {
      label: portfolio_screen.realised_pnl_text,
      value: <MovementFigure value={figures.totalRealizedPnl} currency={reportingCurrency} />,
    },
    { label: texts.dividends_text, value: amount(figures.dividends) },
  ];
  return (
    <View style={styles.section}>
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <ZUITextView variant="Body2-Reg" color="B03">
            {label}
          </ZUITextView>
          {value}
        </View>
      ))}
      <ZUITextView variant="Caption1-Reg" color="B03">
        {interpolate(texts.reporting_currency_text, { currency: reportingCurrency })}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  section: { gap: spacing.s4 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  figure: fonts.figures,
}));
