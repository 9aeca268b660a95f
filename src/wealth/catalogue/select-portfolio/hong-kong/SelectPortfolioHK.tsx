import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { useTheme } from '@/ui/theme/useTheme';
import { AccordionSections } from '@/wealth/catalogue/select-portfolio/accordion/AccordionSections';
import { PortfolioCarousel } from '@/wealth/catalogue/select-portfolio/carousel/PortfolioCarouselHK';
import { CatalogueSkeleton } from '@/wealth/catalogue/select-portfolio/CatalogueSkeleton';
import type { SelectPortfolioProps } from '@/wealth/catalogue/select-portfolio/SelectPortfolio';
import { useCatalogue } from '@/wealth/catalogue/select-portfolio/useCatalogue';
import { useChoosePortfolio } from '@/wealth/catalogue/select-portfolio/useChoosePortfolio';
import { getSortedCarouselItems } from '@/wealth/catalogue/store/getSortedCarouselItems';
import type { Category } from '@/wealth/catalogue/store/records';

import { AccordionHeaderHK } from './AccordionHeaderHK';
import { AccordionPortfolios } from './AccordionPortfoliosHK';

/** Shown first, in this order */
const FEATURED = [
  PORTFOLIO_TYPES.INCOME_ENHANCE_HK,
  PORTFOLIO_TYPES.CORE_GROWTH_HK,
  PORTFOLIO_TYPES.PLOVA_GUARANTEED_HKD,
  PORTFOLIO_TYPES.THEME_DISRUPTIVE_TECHNOLOGY_HK,
];

/** The catalogue of Hong Kong, where managed portfolios and cash stand in one list. */
export function SelectPortfolioHK({ resetToLastOffset, onOpened }: SelectPortfolioProps) {
  const { isDark } = useTheme();
  const params = useParams(Routes.CHOOSE_PORTFOLIO_NEW);
  const { invest_cta } = useTranslations().select_portfolio_card;
  const { content, hasFailed, retry, open, toggle } = useCatalogue(params, resetToLastOffset, {
    // It has one of its own.
    skipCarousel: true,
  });
  const { handlers, onPicturePress, popup } = useChoosePortfolio(content, params);
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  if (!content) return <CatalogueSkeleton />;

  const screenTheme = isDark ? AppSupportedThemes.DARK : AppSupportedThemes.LIGHT;
  const renderCustomHeader = (category: Category, isOpened: boolean, index: number) => (
    <AccordionHeaderHK
      title={category.title}
      caption={category.caption}
      description={category.description}
      tag={category.tag}
      meta={category.meta}
      showLogoInSameLine={category.showLogoInSameLine}
      isOpened={isOpened}
      showSeparator={index < content.data.length - 1}
      theme={screenTheme}
    />
  );
  return (
    <View style={{ paddingBottom: 64 }}>
      <PortfolioCarousel
        portfolios={getSortedCarouselItems(content.data, FEATURED)}
        onPortfolioBrowse={onPicturePress}
      />
      <AccordionSections
        categories={content.data}
        open={open}
        onToggle={toggle}
        onOpened={onOpened}
        renderCustomHeader={renderCustomHeader}
        renderContent={(category) => (
          <AccordionPortfolios
            portfolios={category.portfolios}
            subCategories={category.subPortfolioCategories}
            category={category.category}
            isCustom={category.key.toLowerCase() === 'custom'}
            screenTheme={screenTheme}
            riskRatingDescription={content.riskRatingDescriptions}
            select_cta={invest_cta}
            advisoryDisclaimerDetails={category.advisoryDisclaimerDetails}
            {...handlers}
          />
        )}
      />
      {popup}
    </View>
  );
}
