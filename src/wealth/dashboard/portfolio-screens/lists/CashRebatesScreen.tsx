/*
 * Lists the rebates of one portfolio from the store, a tile for each, with the stored total below.
 * The portfolio id goes to the list as well, which shows a loader or a retry until the details are
 * there. Until then the optional reads here give no tiles and no total.
 */
import { useEffect } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { getDate, getDateInMonthYear } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { useMoney } from '@/localisation/useMoney';
import { numbered } from '@/services/analytics/eventTable';
import { logAnalyticsScreenView, logEvent } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';

import { MoneyList } from './MoneyList';
import { MoneyTile } from './MoneyTile';

/** The rebates credited to a portfolio. The first is of the month that is still running. */
export function CashRebatesScreen() {
  const { portfolioId } = useParams(Routes.CASH_REBATES);
  const texts = useTranslations().portfoliosDetailsActive;
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  // The currency is unknown while the portfolio isn't in the store, so the formatter has to be
  // made without one at first.
  const money = useMoney(portfolio?.currency);

  useEffect(() => {
    logAnalyticsScreenView('Cash rebates');
    logEvent(
      'screen_load',
      'cash_rebates',
      numbered('success', portfolioId),
      'Cards open clicks',
      'Cash rebates loaded successfully',
    );
  }, [portfolioId]);

  // Position decides the label: index 0 gets its end date in the "up to" text, later ones their
  // month and year. Sorting or filtering the rebates here would put that text on the wrong tile.
  // Where a date can't be formatted, the raw text is shown.
  return (
    <MoneyList
      title={texts.rebatesPageTitle}
      portfolioId={portfolioId}
      total={portfolio && money(portfolio.totalCashRebate)}
    >
      {portfolio?.cashRebates?.map(({ month, endDate, cashRebatePaid }, index) => (
        <MoneyTile
          key={index}
          label={
            index === 0
              ? interpolate(texts.rebate_up_to_text, { date: getDate(endDate) || endDate })
              : getDateInMonthYear(month) || month
          }
          amount={money(cashRebatePaid)}
        />
      ))}
    </MoneyList>
  );
}
