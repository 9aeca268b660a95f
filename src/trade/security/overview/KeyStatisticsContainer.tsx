/*
 * Turns a security's overview from the store into a list of labelled, formatted figures in a
 * section that can be folded. A helper builds all candidate pairs in display order, and the
 * component drops those without a value before it draws them. Opening or folding the section and
 * pressing its tooltip are logged, and the tooltip also opens an explanation that suits the asset
 * class.
 */
import { useState } from 'react';

import {
  formatAmountValue,
  formatNumberWithCommas,
  getCurrencySymbol,
} from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_DATA_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { MarketDataInfoModal } from '@/trade/security/analysis/MarketDataInfoModal';
import { toPriceText } from '@/trade/security/chart/changeTexts';
import { selectStockOverviewData } from '@/trade/security/store/selectors';
import type { StockDetailsOverview } from '@/trade/security/store/stockDataTransformer';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';

import { formatLargeNumber } from './formatLargeNumber';
import { KeyStatisticsData } from './KeyStatisticsData';

/** The figures that a security has; funds and coins lack some. */
export function KeyStatisticsContainer({ stockId }: { stockId: string }) {
  const texts = useActTranslations().stock_details_screen.key_statistics_section;
  const overview = useAppSelector((state) => selectStockOverviewData(state, stockId));
  const [isExplained, setExplained] = useState(false);
  if (!overview) return null;
  // Any falsy value removes its row, so a figure of 0 is left out just like a missing one.
  // `flatMap` does the filtering and the translation of the label in one pass.
  const data = getStatistics(overview).flatMap(([label, value]) =>
    value ? { key: texts[label], value } : [],
  );
  // With no figures left the heading would stand over nothing, so the whole section goes.
  if (data.length === 0) return null;

  return (
    <>
      <SectionWrapper
        title={texts.caption}
        onExpandClick={(willExpand) =>
          logAnalytics(
            STOCK_DATA_EVENTS.expandClick(willExpand ? 'expand' : 'collapse', overview.ticker),
          )
        }
        onToolipPress={() => {
          logAnalytics(STOCK_DATA_EVENTS.statsTooltipClick());
          setExplained(true);
        }}
      >
        <KeyStatisticsData data={data} />
      </SectionWrapper>
      <MarketDataInfoModal
        assetClassType={overview.assetClass}
        isVisible={isExplained}
        onDismiss={() => setExplained(false)}
      />
    </>
  );
}

/**
 * Gives pairs of a translation key and a text. Each number is tested before it is formatted, so a
 * missing one stays falsy and the caller can drop it; formatted first, it would become a non-empty
 * text and keep its row. `as const` keeps the keys literal, which lets `texts[label]` be
 * type-checked.
 */
function getStatistics({ country, currency, stockDetails }: StockDetailsOverview) {
  const { lastClosingPrice, yearLow, yearHigh, marketCap, avgVolume } = stockDetails;
  const { priceEarningsRatio, dividendYield, yearOfListing } = stockDetails;
  const symbol = getCurrencySymbol(currency);
  // The year's range uses this for its lower end only, so the symbol appears once. It needs both
  // ends: with one missing, there is no range.
  const price = (value: number) => symbol + toPriceText(value, country);
  // A volume below a million is rounded and written out, so 12345.6 becomes 12346 with its
  // separators. From 1,000,000 on the short form for large numbers takes over.
  const units = (value: number) =>
    value < 1e6 ? formatNumberWithCommas(Math.round(value)) : formatLargeNumber(value);
  return [
    ['previous_close_text', lastClosingPrice && price(lastClosingPrice)],
    [
      'year_range_text',
      yearLow && yearHigh && `${price(yearLow)} – ${toPriceText(yearHigh, country)}`,
    ],
    ['market_cap_text', marketCap && formatLargeNumber(marketCap, symbol)],
    ['average_volume_text', avgVolume && units(avgVolume)],
    ['pe_text', priceEarningsRatio && formatAmountValue(priceEarningsRatio)],
    ['dividend_yield_text', dividendYield && `${formatAmountValue(dividendYield)}%`],
    ['listed_since_text', yearOfListing],
  ] as const;
}
