import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { TransactionState } from '@/constants/wealth';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getPortfolio, selectIsPortfolioDetailsFetched } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { fetchPortfolioDetails, hidePortfolioFITBanner } from '@/store/portfolio/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { makeStyles } from '@/ui/theme/useTheme';

import { FIT_EVENTS } from './events';
import { FundsInTransitCard } from './FundsInTransitCard';
import { testIds } from './testIds';

/** The money that is on its way into a portfolio or out of it. */
export function FundsInTransitContainer({ portfolioId }: { portfolioId: PortfolioId }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const hasDetails = useAppSelector((state) => selectIsPortfolioDetailsFetched(state, portfolioId));
  // Only after a link: loading again would drop the movements whose banner the customer has just opened.
  const { isLoading, hasFailed, retry } = useStoreLoad(
    fetchPortfolioDetails(portfolioId, undefined, undefined, false),
    { key: portfolioId, isEnabled: !hasDetails },
  );
  const movements = portfolio?.fundsInTransit;

  const description = movements?.map(({ transitType }) => transitType).join(',') ?? '';
  useEffect(() => {
    logAnalytics(FIT_EVENTS.screenLoad(description));
  }, [description]);
  useEffect(() => {
    const ids = movements
      ?.filter(({ currentState }) => currentState === TransactionState.CANCELLED)
      .map(({ id }) => id);
    if (ids?.length) dispatch(hidePortfolioFITBanner(portfolioId, ids));
  }, [dispatch, movements, portfolioId]);

  if (!portfolio || !movements?.length) {
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    return isLoading ? <Loader /> : null;
  }
  return (
    <ScrollView testID={testIds.CONTAINER} contentContainerStyle={styles.list}>
      {movements.map((movement) => (
        <FundsInTransitCard
          key={movement.id}
          {...movement}
          portfolioId={portfolio.id}
          portfolioName={portfolio.name}
          portfolioType={portfolio.type}
        />
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s3, padding: spacing.s4, paddingBottom: spacing.s16 },
}));
