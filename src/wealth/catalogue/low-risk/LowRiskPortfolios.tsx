import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';
import { SafeAreaViewFixed } from '@/ui/wrappers/SafeAreaViewFixed';

import { LowRiskPortfolioContainer } from './LowRiskPortfolioContainer';

/** Calmer portfolios for money that was about to be withdrawn. */
export function LowRiskPortfolios() {
  const params = useParams(Routes.LOWER_RISK_PORTFOLIOS);
  const { add_new_portfolio_text } = useTranslations().cross_sell_section;
  return (
    <ThemeScope isDark>
      <PageWrapper product={ProductEnum.WEALTH} variant="boldTitle" title={add_new_portfolio_text}>
        {/* The bar keeps clear of the upper edge. */}
        <SafeAreaViewFixed edges={['bottom', 'left', 'right']} style={{ flex: 1 }}>
          <LowRiskPortfolioContainer {...params} />
        </SafeAreaViewFixed>
      </PageWrapper>
    </ThemeScope>
  );
}
