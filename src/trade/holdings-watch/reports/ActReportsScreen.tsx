import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { STATEMENT_TYPE } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { NavigationTile } from '@/ui/surfaces/trade/NavigationTile';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { ic_monthy_trade_statement, ic_tax_statements, ic_trade_confirmation } from './reportIcons';
import { REPORTS_EVENTS } from './reportsEvents';

export function ActReportsScreen() {
  const { caption } = useActTranslations().reports_screen;
  return (
    <AnimatedBarWrapper showBackButton product={ProductEnum.ACTIVE_TRADING} title={caption}>
      <ReportsContainer />
    </AnimatedBarWrapper>
  );
}

function ReportsContainer() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().reports_screen;
  const reports = [
    {
      title: texts.trade_confirmations_title,
      description: texts.trade_confirmations_description,
      icon: ic_trade_confirmation,
      event: REPORTS_EVENTS.tradeConfirmationClick(),
      open: () => navigation.navigate(ActRoutes.TRADE_CONFIRMATIONS),
    },
    {
      title: texts.monthly_statements_title,
      description: texts.monthly_statements_description,
      icon: ic_monthy_trade_statement,
      event: REPORTS_EVENTS.monthlyStatemenntClick(),
      open: () => navigation.navigate(ActRoutes.MONTHLY_STATEMENTS),
    },
    {
      title: texts.tax_statements_title,
      description: texts.tax_statements_description,
      icon: ic_tax_statements,
      event: REPORTS_EVENTS.portfolioStatemenntClick(),
      open: () =>
        navigation.navigate(ActRoutes.TAX_STATEMENTS, {
          statementType: STATEMENT_TYPE.ALL_STATEMENTS,
        }),
    },
  ];
  return (
    <View style={styles.list}>
      {reports.map(({ event, open, ...report }) => (
        <NavigationTile
          key={report.title}
          {...report}
          style={styles.card}
          onPress={() => {
            logAnalytics(event);
            open();
          }}
        />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  list: { gap: spacing.s3, padding: spacing.s4 },
  card: { borderWidth: 1, borderColor: colors.B05, backgroundColor: colors.W02 },
}));
