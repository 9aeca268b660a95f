import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { useDetailsLoad } from '@/app/product/useDetailsLoad';
import { TransactionState } from '@/constants/wealth';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DocumentsNotice } from '@/shared/onboarding/DocumentsNotice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FundsInTransitItem } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import type { PortfolioId } from '@/store/portfolio/slice';
import { hidePortfolioFITBanner } from '@/store/portfolio/thunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsUnderWay } from '@/utils/portfolios';

import { FIT_EVENTS } from './events';
import { FundsInTransitCard } from './FundsInTransitCard';
import { testIds } from './testIds';

/** The money that is on its way into a portfolio or out of it. */
export function FundsInTransitContainer({ portfolioId }: { portfolioId: PortfolioId }) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const { hasDetails, hasFailed, retry } = useDetailsLoad(portfolioId);
  const movements = useKeptMovements(portfolio?.fundsInTransit);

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
    return hasDetails ? null : <Loader />;
  }
  return (
    <ScrollView testID={testIds.CONTAINER} contentContainerStyle={styles.list}>
      {movements.some(({ waitsForDocuments }) => waitsForDocuments) && <DocumentsNotice />}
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

/** The server leaves out what is over once the customer has seen it. While the page is open, it stays. */
function useKeptMovements(listed: FundsInTransitItem[] | undefined) {
  const [kept, keep] = useState({ listed, movements: listed });
  if (kept.listed === listed) return kept.movements;
  const gone = (kept.movements ?? []).filter(
    ({ id, currentState }) =>
      !getIsUnderWay(currentState) && !listed?.some((movement) => movement.id === id),
  );
  const movements = [...(listed ?? []), ...gone].toSorted((one, other) =>
    other.dateTimeUTC.localeCompare(one.dateTimeUTC),
  );
  keep({ listed, movements });
  return movements;
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s3, padding: spacing.s4, paddingBottom: spacing.s16 },
}));
