/*
 * Puts a page about one portfolio type into its theme and currency, and holds its children back
 * until the store reports the type's data as fetched. Until then a bar with the title stands
 * around the gate, which is given the type and nothing to draw. When the flag in the store turns,
 * that whole branch is unmounted and the children take its place, so they must bring a bar of
 * their own.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { PlanCurrency } from '@/shared/forecast/PlanCurrency';
import { useAppSelector } from '@/store/hooks';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { getIsPortfolioDataFetched } from '@/wealth/catalogue/store/selectors';

import type { PortfolioDataParams } from './params';
import { PortfolioDataGate } from './popup/shared/PortfolioDataGate';

interface PortfolioDataPageProps extends Pick<
  PortfolioDataParams,
  'portfolioType' | 'isThemeDark' | 'currency'
> {
  title: string;
  /** The whole page with its bar, drawn once the type's data are held. */
  children: ReactNode;
}

/** Loads what a page about a portfolio type shows. Until that is there the page has its title and its way back. */
export function PortfolioDataPage({
  portfolioType,
  isThemeDark,
  currency,
  title,
  children,
}: PortfolioDataPageProps) {
  const isFetched = useAppSelector((state) => getIsPortfolioDataFetched(state, portfolioType));
  return (
    <ThemeScope isDark={isThemeDark}>
      <Ground>
        {isFetched ? (
          <PlanCurrency value={currency}>{children}</PlanCurrency>
        ) : (
          <AnimatedBarWrapper title={title} showBackButton>
            <PortfolioDataGate type={portfolioType as PortfolioType}>{null}</PortfolioDataGate>
          </AnimatedBarWrapper>
        )}
      </Ground>
    </ThemeScope>
  );
}

function Ground({ children }: { children: ReactNode }) {
  // Read in a component below ThemeScope: the same hook in PortfolioDataPage would run outside the
  // scope which that component renders, and miss isThemeDark.
  const { colors, isDark } = useTheme();
  // A page can stay mounted while another covers it, and would then go on imposing its bar style.
  const isFocused = useIsFocused();
  return (
    <View style={{ flex: 1, backgroundColor: colors.G01 }}>
      {isFocused && <StatusBar translucent barStyle={isDark ? 'light-content' : 'dark-content'} />}
      {children}
    </View>
  );
}
