import { useEffect } from 'react';

import { SENTRY_TRANSACTIONS } from '@/constants/names';
import {
  InvestmentList,
  type InvestmentListProps,
} from '@/home/combined/investments/InvestmentList';
import { HKInvestmentTypeEnum } from '@/home/store/investmentTypes';
import { endTransaction } from '@/services/tracing';
import { useAppSelector } from '@/store/hooks';
import { getGroupedPortfolios } from '@/store/portfolio/selectors';
import { getIsPortfoliosInfoFetched } from '@/store/ui/selectors';

import { HkCashManagementCard, HkIncomeCard, HkManagedPortfolioCard } from './hkCards';

/** The customer's groups of portfolios, the largest first. */
export function HkInvestments(list: InvestmentListProps) {
  const { plova, income, investments } = useAppSelector(getGroupedPortfolios);
  const isFetched = useAppSelector(getIsPortfoliosInfoFetched);
  useEffect(() => {
    if (isFetched) endTransaction(SENTRY_TRANSACTIONS.HK_DASHBOARD_HOME);
  }, [isFetched]);

  const valueOf = (group: typeof plova) => Number(group?.aggregatedCurrentAmount ?? 0);
  const rows = [
    {
      key: HKInvestmentTypeEnum.CASH_MANAGEMENT,
      value: valueOf(plova),
      card: <HkCashManagementCard />,
    },
    { key: HKInvestmentTypeEnum.INCOME, value: valueOf(income), card: <HkIncomeCard /> },
    {
      key: HKInvestmentTypeEnum.MANAGED_PORTFOLIOS,
      value: valueOf(investments),
      card: <HkManagedPortfolioCard />,
    },
  ].toSorted((one, other) => other.value - one.value);
  return <InvestmentList {...list} isLoading={!isFetched} rows={rows} />;
}
