/*
 * Estimates what a one-time and a monthly deposit may grow to and sets the result into a
 * translated sentence. The rate table for the portfolio type and the chosen risk drive the
 * estimate: they give the start year, and then the amount over the goal period. Without rates for
 * that risk there is no card, and without deposits it invites the user to edit the forecast
 * instead. Either way a press opens the forecast page.
 */
import { use } from 'react';
import { View } from 'react-native';

import { Routes } from '@/constants/routes';
import { formatNumberWithCommas } from '@/localisation/amounts';
import { useLocale } from '@/localisation/context';
import { getCurrencySign } from '@/localisation/currencySigns';
import { Interpolate } from '@/localisation/interpolate';
import { calculateLikelyForecastAmount } from '@/shared/forecast/formulas';
import { getForecastStart } from '@/shared/forecast/getForecastStart';
import { PlanCurrency } from '@/shared/forecast/PlanCurrency';
import { useAppSelector } from '@/store/hooks';
import { spacing } from '@/ui/theme/tokens';
import { getForecastRateTable } from '@/wealth/catalogue/store/selectors';
import type { ForecastInputs } from '@/wealth/catalogue/store/slice';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { Card } from './Card';
import type { SummaryCardProps } from './SummaryCardProps';

/**
 * Passed to `openDetail`, which supplies the card's details. It logs first and then calls
 * `onPress`, if there is one.
 */
function expandForecast({ scope, portfolioType, insideDashboard, onPress }: PopupCardProps) {
  const outcome = 'Forecast card clicked successfully';
  logPortfolioDataEvent(scope, portfolioType, 'forecast_card_click', outcome, insideDashboard);
  onPress?.();
}

/** What the planned deposits are likely to grow to. */
export function ForecastCard({ inputs, ...card }: SummaryCardProps & { inputs: ForecastInputs }) {
  const { portfolioType, risk, isThemeDark, openDetail } = card;
  // The short names are also the placeholder names in the translated sentence, so a rename here
  // must leave the keys of `values` as they are.
  const { depositOneTime: lumpsum, depositMonthly: sip, goalPeriod: years } = inputs;
  const { strings, defaultCurrency } = useLocale();
  // A currency provided by the surrounding plan goes before the locale's default. It changes only
  // the sign in the sentence; the amounts aren't converted here.
  const currency = use(PlanCurrency) ?? defaultCurrency;
  const texts = strings.portfolio_data_screen.forecast_card;
  const rates = useAppSelector((state) => getForecastRateTable(state, portfolioType));
  // Covers both a missing table and a table without this risk. It has to come before the start
  // year and the amount, which are both read from these rates.
  if (!rates?.[risk]) return null;

  // One kind of deposit is enough: 0 at once and 200 a month counts as a plan, and the sentence
  // then shows both numbers.
  const hasPlan = lumpsum > 0 || sip > 0;
  const start = getForecastStart(rates, risk).year();
  // The start year goes in as a plain number, and the same `risk` is used as for finding it, so
  // both refer to the same rates. A period of exactly 1 year later picks the singular sentence.
  const amount = calculateLikelyForecastAmount(rates, lumpsum, sip, years, risk, start);
  return (
    <Card
      title={texts.card_caption}
      isThemeDark={isThemeDark}
      onPress={() => openDetail(Routes.FORECAST_PAGE, expandForecast)}
    >
      <View style={{ gap: spacing.s1 }}>
        {hasPlan ? (
          <Interpolate
            str={years === 1 ? texts.one_year_description_text : texts.description_text}
            values={{
              currency: getCurrencySign(currency),
              forecastAmount: formatNumberWithCommas(amount),
              lumpsum: formatNumberWithCommas(lumpsum),
              sip: formatNumberWithCommas(sip),
              years,
            }}
            components={{
              startComponent: <SummaryText color="B03" />,
              amountTextComponent: <SummaryText variant="headline2" />,
              investTextComponent: <SummaryText />,
              optionalTextComponent: <SummaryText variant="caption1" color="B03" />,
            }}
          />
        ) : (
          // Many portfolios are made without a plan, and nothing grows to nothing.
          <SummaryText color="B07">{texts.edit_forecast_cta}</SummaryText>
        )}
      </View>
    </Card>
  );
}
