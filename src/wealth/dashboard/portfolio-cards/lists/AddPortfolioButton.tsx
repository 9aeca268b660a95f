import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { useTheme } from '@/ui/theme/useTheme';

import { useListNavigation } from './useListNavigation';

/** The way to one more portfolio, at the foot of a group's list. */
export function AddPortfolioButton({ portfolioGroupType }: { portfolioGroupType: string }) {
  const { spacing } = useTheme();
  const { general } = useTranslations();
  const { navigateToChoosePortfolio } = useListNavigation(portfolioGroupType);
  return (
    <ZUIButton
      variant="outlined"
      size="medium"
      containerStyle={{ marginTop: spacing.s6, marginHorizontal: spacing.s4 }}
      onPress={navigateToChoosePortfolio}
    >
      {general.add_portfolio_cta}
    </ZUIButton>
  );
}
