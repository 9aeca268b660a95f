import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { useTheme } from '@/ui/theme/useTheme';
import { getIsSGIncomePortfolio } from '@/utils/portfolios';
import type { Category } from '@/wealth/catalogue/store/records';

/** Shows in the category that holds the income portfolios. */
export function IncomeDetailsLink({ category }: { category: Category }) {
  const { navigate } = useAppNavigation();
  const { spacing } = useTheme();
  const { open_cta } = useTranslations().income_details_screen;
  if (!category.portfolios?.some(({ portfolioType }) => getIsSGIncomePortfolio(portfolioType)))
    return null;
  return (
    <ZUITextButton
      icon={CaretRight}
      iconAlignment="right"
      containerStyle={{ alignSelf: 'flex-start', marginLeft: spacing.s4, marginBottom: spacing.s3 }}
      onPress={() => navigate(Routes.INCOME_DETAILS)}
    >
      {open_cta}
    </ZUITextButton>
  );
}
