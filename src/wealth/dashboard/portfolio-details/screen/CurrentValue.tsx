/*
 * Shows a portfolio's worth under a caption. The current value among the guaranteed details goes
 * before nav, which stands in only for null or undefined, so a guaranteed value of zero is shown
 * as zero.
 */
import { useTranslations } from '@/localisation/context';
import type { Portfolio } from '@/store/portfolio/records';
import { useTheme } from '@/ui/theme/useTheme';
import { PortfolioValue } from '@/wealth/dashboard/shared/PortfolioValue';

/** What a portfolio is worth, where no graph says it. */
export function CurrentValue({ portfolio }: { portfolio: Portfolio }) {
  const { spacing } = useTheme();
  return (
    <PortfolioValue
      caption={useTranslations().portfolio.currentValue}
      currency={portfolio.currency}
      amount={portfolio.guaranteedPortfolioDetails?.currentValue ?? portfolio.nav}
      amountTextVariant="Price2-Reg"
      showInSameColor
      containerStyles={{ marginTop: spacing.s4 }}
    />
  );
}
