import { WealthProductTypes } from '@/constants/portfolios';
import { useAppSelector } from '@/store/hooks';
import { getPortfolioByType } from '@/store/portfolio/normalisers';
import { getIsPlovaPortfolio } from '@/utils/portfolios';
import { usePortfolioContent } from '@/wealth/catalogue/select-portfolio/useFetchPortfolioContentData';
import { getContentWithLine } from '@/wealth/catalogue/store/selectors';

/** What the catalogue says about a type or theme. It loads the product line that has it. */
export function useCatalogueEntry(typeOrTheme: string) {
  const line = getIsPlovaPortfolio(typeOrTheme)
    ? WealthProductTypes.PLOVA
    : WealthProductTypes.MANAGED_PORTFOLIOS;
  const { hasFailed, retry } = usePortfolioContent(line, { showLoader: false, skipCarousel: true });
  // Until then the whole catalogue will do, as it does for the selectors of the rates.
  const content = useAppSelector((state) => getContentWithLine(state, line));
  const categories = content ? [...content.data, ...content.dataV2] : [];
  return {
    content,
    hasFailed: hasFailed && !content,
    retry,
    entry: getPortfolioByType(categories)[typeOrTheme],
  };
}
export type CatalogueLookup = ReturnType<typeof useCatalogueEntry>;
