import { View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper, type AnimatedBarWrapperProps } from '@/ui/wrappers/AnimatedBarWrapper';
import { type PortfolioOfScreen, usePortfolioLeaving } from '@/ui/wrappers/usePortfolioLeaving';

interface PortfolioScreenWrapperProps extends PortfolioOfScreen, AnimatedBarWrapperProps {
  /** Only the page: the screen brings its own bar. */
  useView?: boolean;
}

/** A screen about one managed portfolio, under a bar with a large title. */
export function PortfolioScreenWrapper({
  portfolioId,
  isValidPortfolioId,
  useView = false,
  ...wrapper
}: PortfolioScreenWrapperProps) {
  const { colors } = useTheme();
  usePortfolioLeaving({ portfolioId, isValidPortfolioId });
  if (useView)
    return <View style={{ flex: 1, backgroundColor: colors.G01 }}>{wrapper.children}</View>;
  return <AnimatedBarWrapper product={ProductEnum.WEALTH} {...wrapper} />;
}
