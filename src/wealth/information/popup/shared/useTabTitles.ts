/*
 * Looks up the translated title of each tab by its key, and fills the projected return of the
 * given type into the one for cash returns. Several keys share a text, such as the three
 * compositions, so a title doesn't identify a tab. `useSelectPopupData` hands the whole record to
 * `buildTabs`.
 */
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getCashProjectedReturn } from '@/wealth/catalogue/store/selectors';

/** The titles of both designs' tabs, by key. */
export function useTabTitles(type: string) {
  const texts = useTranslations().select_portfolio_popup_tabs;
  // A type without a figure in the store still gets a title, with the fallback in the figure's
  // place.
  const projectedReturns = useAppSelector((state) => getCashProjectedReturn(state, type)) ?? '';
  return {
    composition: texts.composition,
    cashComposition: texts.composition,
    themeComposition: texts.theme_composition,
    pastReturns: texts.past_returns,
    cashPastReturn: interpolate(texts.cash_projected_returns, { projectedReturns }),
    forecast: texts.forecast,
    dividendyield: texts.dividend_yield,
    monthlyPayout: texts.monthly_payout,
    sectorAllocations: texts.sector_allocation,
    funds: texts.funds,
    countryData: texts.countries,
    details: texts.returns_text,
    underlyingAssets: texts.how_it_works_text,
    keyDetails: texts.key_details_text,
    calculator: texts.calculator,
    protected_banner: texts.how_it_works_text,
    protected_funding: texts.funding,
    protected_composition: texts.composition,
    returns: texts.returns_text,
    howItWorks: texts.how_it_works_text,
  };
}
