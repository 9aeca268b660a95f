import { type PortfolioType, WealthProductTypes } from '@/constants/portfolios';
import { usePortfolioContent } from '@/wealth/catalogue/select-portfolio/useFetchPortfolioContentData';

/** The rating that the catalogue gives a managed portfolio, once it is known, with the top of the scale. */
export function useCatalogueRisk(portfolioType: PortfolioType) {
  const { content } = usePortfolioContent(WealthProductTypes.MANAGED_PORTFOLIOS, {
    showLoader: false,
    skipCarousel: true,
  });
  const ratings = content?.riskRatingData?.ratings ?? [];
  const entry = content?.data
    .flatMap(({ portfolios = [] }) => portfolios)
    .find((one) => one.portfolioType === portfolioType);
  const risk = ratings.find(({ rating }) => rating === entry?.riskRating);
  return risk && { riskScore: risk.rating, maxRisk: ratings.length, riskRating: risk.title };
}
