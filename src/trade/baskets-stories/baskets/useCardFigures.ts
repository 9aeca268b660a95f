import { useActTranslations } from '@/localisation/context';
import { bundleCardTestIDs as testIDs } from '@/trade/baskets-stories/bundles/testIds';
import { useBundleStats } from '@/trade/baskets-stories/store/bundleStats';
import type { SmartBasket } from '@/trade/discover/store/discoverSlice';

import type { ReturnsProps } from './Returns';

/** The dividend yield and the return of the longest period, as far as a basket has them. */
export function useCardFigures(basket: SmartBasket): ReturnsProps[] {
  const texts = useActTranslations().basket_card;
  const { dividendYield, returns } = useBundleStats(basket, { sortReturns: 'DESC' });
  const [longest] = returns;
  return [
    dividendYield !== undefined && {
      label: texts.dividend_yield_text,
      value: Number(dividendYield),
      testID: testIDs.BUNDLE_DIVIDEND_YIELD,
    },
    longest !== undefined && {
      label: `${longest.investmentPeriodInYears}${texts.year_return_text}`,
      value: Number(longest.value),
      testID: testIDs.BUNDLE_ANNUAL_RETURN,
    },
  ].filter((figure) => figure !== false);
}
