/*
 * Shows the payout to come, if there is one, above those already made, and adds up the latter.
 * Both kinds pass through small components that choose a label and then share one tile, where
 * sign, figure and date are formatted. The list gets the portfolio id and waits for the details
 * before it shows any of this.
 */
import { useEffect } from 'react';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { formatFigure } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { interpolate } from '@/localisation/interpolate';
import { logAnalyticsScreenView } from '@/services/analytics/logEvent';
import { rawDateToRequiredDateWith } from '@/services/rawDates';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { sum } from '@/utils/decimal';
import { getIsIncomePortfolio } from '@/utils/portfolios';
import { getNextPayout } from '@/wealth/dashboard/portfolio-details/sections/payout/getNextPayout';

import { MoneyList } from './MoneyList';
import { MoneyTile } from './MoneyTile';

/** The next payout of a portfolio and all that it has made. Only those made count towards the total. */
export function PayoutHistory() {
  // Currency and type come with the route, so labels and signs don't depend on the stored
  // portfolio.
  const { id, currency, type } = useParams(Routes.PAYOUT_DIVIDEND_HISTORY);
  const texts = useTranslations().payoutHistory;
  const portfolio = useAppSelector((state) => getPortfolio(state, id));
  useEffect(() => logAnalyticsScreenView(Routes.PAYOUT_DIVIDEND_HISTORY), []);

  const isRendoPortfolio = getIsIncomePortfolio(type);
  const payouts = portfolio?.dividendPayout;
  // Undefined while the portfolio isn't in the store. Tile and footnote both hang on this value,
  // so the note can't appear without the payout it explains.
  const next = portfolio && getNextPayout(portfolio, isRendoPortfolio);
  // Stays undefined without payouts, which keeps the total row away; an empty list of payouts
  // gives a total of zero instead.
  const total = payouts && sum(payouts.all.map(({ amount }) => amount)).toNumber();
  // The total is a bare figure, because its label already names the currency.
  return (
    <MoneyList
      title={texts.title}
      portfolioId={id}
      total={payouts && formatFigure(total)}
      totalLabel={interpolate(texts.total_paid_text, { currency })}
      footnote={next && texts.next_payout_note_text}
    >
      {next && (
        <PortfolioDetailsDividendPayout
          currency={currency}
          nextPayoutAmount={next.amount}
          nextPayoutDate={next.date}
        />
      )}
      {payouts?.all.map(({ amount, date }, index) => (
        <PortfolioDetailsDividendQuarterlyPayout
          key={index}
          isRendoPortfolio={isRendoPortfolio}
          currency={currency}
          nextPayoutAmount={amount}
          nextPayoutDate={date}
        />
      ))}
    </MoneyList>
  );
}

/**
 * Despite their names, the amount and date are also those of payouts already made. Both are raw
 * here and formatted in the tile.
 */
interface PayoutProps {
  currency: string;
  nextPayoutAmount: number;
  nextPayoutDate: string;
}

function PortfolioDetailsDividendPayout(payout: PayoutProps) {
  const texts = useTranslations().payoutHistory;
  return <PayoutTile {...payout} label={texts.nextPayout} />;
}

/**
 * The flag is taken out before the rest is handed on, as it serves the label alone: monthly for an
 * income portfolio, quarterly for the others.
 */
function PortfolioDetailsDividendQuarterlyPayout({
  isRendoPortfolio,
  ...payout
}: PayoutProps & { isRendoPortfolio: boolean }) {
  const texts = useTranslations().payoutHistory;
  return (
    <PayoutTile
      {...payout}
      label={isRendoPortfolio ? texts.monthlyPayout : texts.quarterlyPayout}
    />
  );
}

/**
 * The sign is put straight before the figure, so a payout in USD starts with "US$".
 */
function PayoutTile({
  label,
  currency,
  nextPayoutAmount,
  nextPayoutDate,
}: PayoutProps & { label: string }) {
  return (
    <MoneyTile
      label={label}
      amount={getCurrencySign(currency) + formatFigure(nextPayoutAmount)}
      date={rawDateToRequiredDateWith(nextPayoutDate)}
    />
  );
}
