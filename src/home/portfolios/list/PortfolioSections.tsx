import { Fragment } from 'react';
import { View } from 'react-native';

import { navigateToScreen } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS as EVENTS } from '@/services/analytics/portfolios';
import { startTransaction } from '@/services/tracing';
import { useAppDispatch } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import type { Portfolio, PortfolioGroup } from '@/store/portfolio/records';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { DormantSection } from '@/wealth/dashboard/DormantSection';

import { PortfolioRow } from './PortfolioRow';

const { ACTIVE, INACTIVE, DORMANT } = PortfolioStatusEnum;

interface PortfolioSectionsProps {
  group: PortfolioGroup;
  onAddFunds: (portfolio: Portfolio) => void;
}

/** A group's portfolios, those that hold money first. */
export function PortfolioSections({ group, onAddFunds }: PortfolioSectionsProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  const openActive = ({ id, type, currency, status, showReinvest }: Portfolio) => {
    logAnalytics(EVENTS.ACTIVE_PORTFOLIO_CARD_CLICK(id, type, currency, status));
    startTransaction(SENTRY_TRANSACTIONS.ACTIVE_PORTFOLIO);
    navigateToScreen({
      dispatch,
      screen: Routes.ACTIVE_PORTFOLIO,
      params: { portfolioId: id, sourceScreen: Routes.TAB_HOME, showReinvest },
    });
  };
  const openDormant = ({ id, type, status }: Portfolio) => {
    logAnalytics(EVENTS.dormantPortfolioCardClick(type, status, id));
    navigate(Routes.DormantPortfolio, { portfolioId: id, sourceScreen: Routes.TAB_HOME });
  };
  const openers = { [ACTIVE]: openActive, [INACTIVE]: undefined, [DORMANT]: openDormant };

  const listOf = (status: PortfolioStatusEnum) => (
    <View style={styles.card}>
      {group.allPortfolios[status]?.portfolios.map((portfolio, index) => (
        <Fragment key={portfolio.id}>
          {index > 0 && <ZUIDivider style={styles.divider} />}
          <PortfolioRow portfolio={portfolio} onPress={openers[status]} onAddFunds={onAddFunds} />
        </Fragment>
      ))}
    </View>
  );
  const hasAny = (status: PortfolioStatusEnum) =>
    Boolean(group.allPortfolios[status]?.portfolios.length);

  return (
    <View style={styles.sections}>
      {[ACTIVE, INACTIVE].filter(hasAny).map((status) => (
        <View key={status} style={styles.section}>
          <ZUITextView role="heading" variant="Sub2-Semi">
            {group.allPortfolios[status]?.title}
          </ZUITextView>
          {listOf(status)}
        </View>
      ))}
      {hasAny(DORMANT) && <DormantSection>{listOf(DORMANT)}</DormantSection>}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  sections: { paddingHorizontal: spacing.s4 },
  section: { gap: spacing.s3, marginTop: spacing.s6 },
  card: {
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: spacing.s2,
    overflow: 'hidden',
    backgroundColor: colors.W02,
  },
  divider: { marginHorizontal: spacing.s4 },
}));
