import type { ReactNode } from 'react';

import type { PortfolioType } from '@/constants/portfolios';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { getIsCustomPortfolio } from '@/utils/portfolios';
import { fetchCustomPortfolioData, fetchPortfoliosData } from '@/wealth/catalogue/store/requests';
import { getTypeRecordsError } from '@/wealth/catalogue/store/selectors';
import { useFetchPortfolioData } from '@/wealth/information/useFetchPortfolioData';

interface PortfolioDataGateProps {
  type: PortfolioType;
  /** The failure takes one line. */
  compact?: boolean;
  children: ReactNode;
}

/** Loads what is known about a type, and draws its children once that is there. */
export function PortfolioDataGate({ type, compact, children }: PortfolioDataGateProps) {
  const dispatch = useAppDispatch();
  const isFetched = useFetchPortfolioData(type, undefined, false);
  const hasFailed = useAppSelector((state) => getTypeRecordsError(state, type) !== null);
  if (isFetched) return children;
  if (!hasFailed) return <Loader style={{ minHeight: 160 }} />;
  const fetchData = getIsCustomPortfolio(type) ? fetchCustomPortfolioData : fetchPortfoliosData;
  return <LoadFailed compact={compact} onRetry={() => dispatch(fetchData(type))} />;
}
