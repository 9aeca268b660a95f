import { useTranslations } from '@/localisation/context';
import { useIsNewSelectPortfolioCategorisation } from '@/wealth/catalogue/select-portfolio/useIsNewSelectPortfolioCategorisation';
import type { CatalogueEntry, Category, PortfolioContent } from '@/wealth/catalogue/store/records';

import { AccordionPortfolios } from './AccordionPortfolios';

interface CategoryPortfoliosProps {
  category: Category;
  content: PortfolioContent;
  onBrowse: (portfolio: CatalogueEntry) => void;
  onConfirm: (portfolio: CatalogueEntry) => void;
}

/** What an open section of the catalogue holds. */
export function CategoryPortfolios({ category, content, ...handlers }: CategoryPortfoliosProps) {
  const { invest_cta } = useTranslations().select_portfolio_card;
  const isNewCategoryEnabled = useIsNewSelectPortfolioCategorisation();
  return (
    <AccordionPortfolios
      portfolios={category.portfolios}
      subCategories={category.subPortfolioCategories}
      category={category.category}
      isCustom={category.key.toLowerCase() === 'custom'}
      isNewCategoryEnabled={isNewCategoryEnabled}
      advisoryDisclaimerDetails={category.advisoryDisclaimerDetails}
      riskDesc={content.riskRatingData}
      riskRatingDescription={content.riskRatingDescriptions}
      select_cta={invest_cta}
      showCategoryNudge={category.showCategoryNudge}
      {...handlers}
    />
  );
}
