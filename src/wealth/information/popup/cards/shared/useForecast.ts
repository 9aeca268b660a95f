import { defaultPortfolioData } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { calculateForecastAmount } from '@/shared/forecast/formulas';
import { getForecastStart } from '@/shared/forecast/getForecastStart';
import { useForecastFormats } from '@/shared/forecast/useForecastFormats';
import { useAppSelector } from '@/store/hooks';
import type { ForecastKind } from '@/wealth/catalogue/store/records';
import { getForecastRateTable } from '@/wealth/catalogue/store/selectors';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { getGoalPeriod } from '@/wealth/information/popup/shared/tabTable';

import { knownRows } from './ShownRow';

/** The likely outcome in words, and the others beside what was paid in. Nothing without rates. */
export function useForecast({ portfolioType, placeHolderRisk, forecastInputs }: PopupCardProps) {
  const strings = useTranslations();
  const { formatAmount: money, formatYears } = useForecastFormats();
  const rates = useAppSelector((state) => getForecastRateTable(state, portfolioType));
  const { depositOneTime, depositMonthly } = forecastInputs ?? defaultPortfolioData;
  const years = forecastInputs?.goalPeriod ?? getGoalPeriod(portfolioType);
  // Inputs that were kept from another portfolio may name a risk that this one doesn't have.
  const chosenRisk = String(forecastInputs?.riskSelected);
  const risk = rates?.[chosenRisk] ? chosenRisk : placeHolderRisk;
  const start = getForecastStart(rates, risk).year();

  const outcome = (kind: ForecastKind) =>
    rates?.[risk]?.[kind]?.[start] === undefined
      ? undefined
      : calculateForecastAmount(rates, depositOneTime, depositMonthly, years, risk, kind, start);
  const likely = outcome('likely');
  if (likely === undefined) return undefined;

  const texts = strings.select_portfolio_popup_tabs.forecast_content;
  const { forecast_return_types: kinds, invest_text, disclaimer_text } = strings.forecast_screen;
  return {
    caption: interpolate(texts.caption, { period: formatYears(years) }),
    amount: money(likely),
    note: interpolate(depositMonthly > 0 ? texts.deposits_text : texts.lump_sum_text, {
      lumpSum: money(depositOneTime),
      monthly: money(depositMonthly),
    }),
    rows: knownRows(
      [
        [kinds.optimistic_section.caption, outcome('optimistic')],
        [kinds.conservative_section.caption, outcome('conservative')],
        [invest_text, depositOneTime + 12 * years * depositMonthly],
      ],
      money,
    ),
    disclaimer: disclaimer_text,
  };
}
