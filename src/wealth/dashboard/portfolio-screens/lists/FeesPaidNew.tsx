/*
 * Lists a portfolio's monthly fees from the store and adds them up on the device. The list is
 * given the portfolio id and holds back tiles and total until the details are loaded, so the zero
 * that an empty list adds up to isn't shown in the meantime.
 */
import { useEffect } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { getDateInMonthYear } from '@/localisation/dates';
import { useMoney } from '@/localisation/useMoney';
import { logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { sum } from '@/utils/decimal';

import { MoneyList } from './MoneyList';
import { MoneyTile } from './MoneyTile';

/** The management fees of a portfolio, month by month. */
export function FeesPaidNew() {
  const { id, currency } = useParams(Routes.FEES_PAID);
  const texts = useTranslations().portfoliosDetailsActive;
  const money = useMoney(currency);
  const portfolio = useAppSelector((state) => getPortfolio(state, id));
  const mgmtFees = portfolio?.mgmtFees ?? [];
  useEffect(() => logAnalyticsScreenView(Routes.FEES_PAID), []);

  // The unrounded fees are added as decimals and rounded once, for display: 1234.5 + 0.004 + 0 + 2
  // is 1236.504, shown as 1,236.50.
  const total = sum(mgmtFees.map(({ fee }) => fee)).toNumber();
  return (
    <MoneyList title={texts.feesAccrued} portfolioId={id} total={money(total)}>
      {mgmtFees.map(({ month, fee }, index) => (
        <ExpandedFeesRow key={index} month={month} fee={money(fee)} />
      ))}
    </MoneyList>
  );
}

/**
 * A month that can't be read as a date, such as "soon", is shown as it came.
 */
function ExpandedFeesRow({ month, fee }: { month: string; fee: string }) {
  return <MoneyTile label={getDateInMonthYear(month) || month} amount={fee} />;
}
