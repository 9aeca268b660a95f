/*
 * Puts a menu of themes above the page of the one shown. Choosing a theme keeps no state here: it
 * changes the route's params, and the new theme has to come back through `shown`.
 */
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';
import { logEventMoEngage } from '@/services/analytics/logEvent';
import { spacing } from '@/ui/theme/appTheme';
import { LANDING_DARK } from '@/wealth/catalogue/landing/blocks/landingColors';

import { DropDownView } from './DropDownView';
import { ThemeOverview } from './ThemeOverview';
import type { ThemePortfolio } from './themePortfolioData';

/**
 * `shown` is both the menu's current entry and the source of the page's portfolio type, so the two
 * can't disagree.
 */
interface CustomThemeProps {
  themes: readonly ThemePortfolio[];
  shown: ThemePortfolio;
  insideDashboard: boolean;
}

/** A theme's page, under the menu that leads to the others. */
export function CustomTheme({ themes, shown, insideDashboard }: CustomThemeProps) {
  const navigation = useAppNavigation();
  // DropDownView calls this only for a theme other than the one shown, so choosing the current
  // theme again neither logs a view nor touches the params.
  const handleThemeChange = (portfolioType: PortfolioType) => {
    logEventMoEngage('wl_portfolio_viewed', [{ name: 'Portfolio type', desc: portfolioType }]);
    // They are merged: what else the opener gave, `portfolioData` too, stays.
    navigation.setParams({ portfolioType, insideDashboard, sourceScreen: 'ChooseTemplate' });
  };
  return (
    <>
      <View style={styles.menu}>
        <DropDownView menuItems={themes} shown={shown} onSelect={handleThemeChange} />
      </View>
      <ThemeOverview portfolioType={shown.type} insideDashboard={insideDashboard} />
    </>
  );
}

const styles = StyleSheet.create({
  menu: { paddingTop: spacing.xxs, paddingHorizontal: spacing.l, backgroundColor: LANDING_DARK },
});
